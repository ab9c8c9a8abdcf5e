import { getStanding } from "@/constants/bookingMarkings";

/** How often an answer is looked for that a guest waits for. */
const READINGS = 5;
/** The same after a request without an answer, where the guest can ask again. */
export const READINGS_AFTER_FAILURE = 2;
const PERIOD = 2000;
/** How long a server may be at work on a request that ended without its answer. */
export const AT_WORK_FOR = 20_000;

const wait = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/**
 * Reads at once and, as long as what is looked for isn't there, again every two seconds: the server may still be at work
 * on it. Rejects when the first reading fails; later ones only add to it.
 */
async function readUntil<Value>(
  read: () => Promise<Value>,
  isThere: (value: Value) => boolean,
  readings: number,
): Promise<Value> {
  let value = await read();
  for (let reading = 1; reading < readings && !isThere(value); reading++) {
    await wait(PERIOD);
    const known = value;
    value = await read().catch(() => known);
  }
  return value;
}

/**
 * Reads on every two seconds, and once more when the time is over: only that reading tells that nothing will come of it any
 * more. Rejects when it fails.
 * @param end by `performance.now()`, which nobody sets
 */
export async function readOn<Value>(
  known: Value,
  read: () => Promise<Value>,
  isThere: (value: Value) => boolean,
  end: number,
): Promise<Value> {
  let value = known;
  for (let isOver = false; !isOver && !isThere(value);) {
    await wait(PERIOD);
    isOver = performance.now() >= end;
    const before = value;
    value = await read().catch((error: unknown) => {
      if (isOver) throw error;
      return before;
    });
  }
  return value;
}

/** For what can't wait for the guest to ask again: the line may have been down for a moment only. */
export const readAgain = <Value>(read: () => Promise<Value>): Promise<Value> =>
  read().catch(async () => {
    await wait(PERIOD);
    return read();
  });

/** Answers aren't checked against their schemas, and one that says nothing must not be taken for the end of an order. */
function assertMarked<Booking extends { marking: string }>(booking: Booking): Booking {
  if (typeof Object(booking).marking !== "string")
    throw new Error("The answer doesn't say how the booking stands");
  return booking;
}

interface Reading<Booking> {
  readings?: number;
  /** Whether somebody waits for it to go on from there. */
  isWanted?: (booking: Booking) => boolean;
}

/** Reads an order that was sent off, until it stands or is over, as long as somebody waits. */
export const readOutcome = <Booking extends { marking: string }>(
  read: () => Promise<Booking>,
  { readings = READINGS, isWanted = () => true }: Reading<Booking> = {},
): Promise<Booking> =>
  readUntil(
    async () => assertMarked(await read()),
    (booking) => ["booked", "over"].includes(getStanding(booking.marking)) || !isWanted(booking),
    readings,
  );
