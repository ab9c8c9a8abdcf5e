/**
 * Answers aren't checked against their schemas, and servers leave gaps in them. Each passes here first, so that no
 * screen has to guard against what it couldn't draw:
 *
 * - lists have no empty entries, and none without the id by which it is told apart and opened, or without its terms; the
 *   days of a week keep their places;
 * - a price, a place or a time is whole, or null.
 */
type Fields = Record<string, unknown>;

const isGiven = (value: unknown) => value !== null && value !== undefined;
const areNumbers = (...values: unknown[]) => values.every((value) => typeof value === "number");

/** Maps throw on what lies beyond the poles. */
const isPlace = ({ lat, lng, lon }: Fields) => areNumbers(lat, lng ?? lon) && Math.abs(lat as number) <= 90;
const isCorner = (value: unknown) => isGiven(value) && isPlace(value as Fields);
const isBox = ({ northEast, southWest }: Fields) => isCorner(northEast) && isCorner(southWest);
const isSlot = ({ startHour, endHour }: Fields) => !!startHour && !!endHour;
const isSpan = ({ start, end }: Fields) => isGiven(start) && isGiven(end);

/** Records of which one part says nothing without the others, by the members that tell them. */
const WHOLE = new Map<string, (record: Fields) => boolean>([
  ["subunitDivisor", (price) => areNumbers(price.amount, price.subunitDivisor) && !!price.currency],
  ["lat", isPlace],
  ["northEast", isBox],
  ["southWest", isBox],
  ["hour", ({ hour, minute }) => areNumbers(hour, minute)],
  ["startHour", isSlot],
  ["endHour", isSlot],
  ["start", isSpan],
  ["end", isSpan],
]);

/** Without which an entry of these lists says nothing; one of those named is enough. */
const NEEDED = new Map([
  ["hotels", ["id", "hotelId"]],
  ["bookings", ["bookingUuid"]],
  // What doesn't say how it is cancelled can't be sold.
  ["policies", ["cancellationPolicy", "offerCancellationPolicy"]],
  ["ratePlanPolicies", ["cancellationPolicy"]],
]);

/** What guests come for. Where no entry is known by its id, the API has changed: that must not read as "nothing there". */
const SOUGHT = ["hotels", "bookings"];

/** Read by position, a day of the week each: an empty entry keeps its place. */
const WEEKS = ["openingInformation"];

/** Named as fees are, which are prices. */
const TAX_LISTS = ["taxesAndFees", "inclusiveTaxesAndFees", "exclusiveTaxesAndFees"];

/** Some servers write an empty record as an empty list. */
const isEmptyRecord = (value: unknown[], name: string) =>
  value.length === 0 && /^price$|Price$|Fees$|^position$/.test(name) && !TAX_LISTS.includes(name);

/**
 * Mends the value in place where it can.
 * @param name of the member that holds the value
 */
export function soundAnswer(value: unknown, name = ""): unknown {
  if (typeof value !== "object" || value === null) return value;
  if (Array.isArray(value)) {
    if (WEEKS.includes(name)) return value.map((day) => soundAnswer(day) ?? {});
    return isEmptyRecord(value, name) ? null : soundList(value, name);
  }
  const record = value as Fields;
  let isWhole = name === "position" ? isPlace : undefined;
  for (const member in record) {
    const part = record[member];
    if (NEEDED.has(member) && isGiven(part) && !Array.isArray(part)) throw new Error(`No list of ${member}`);
    if (typeof part === "object" && part !== null) record[member] = soundAnswer(part, member);
    isWhole ??= WHOLE.get(member);
  }
  return !isWhole || isWhole(record) ? record : null;
}

function soundList(list: unknown[], name: string): unknown[] {
  const entries = list.map((entry) => soundAnswer(entry)).filter((entry) => entry !== null);
  const needed = NEEDED.get(name);
  if (!needed) return entries;
  const known = entries.filter((entry) => needed.some((member) => isGiven((entry as Fields)[member])));
  if (known.length === 0 && list.some(isGiven) && SOUGHT.includes(name))
    throw new Error(`No known entry in the list of ${name}`);
  return known;
}
