/** Texts that a server names by message id. It may know ids that this version of the app doesn't. */
import type { Formatter, MessageArguments } from "./formatter";
import { intlShape } from "./intl";

/** The text of the first id that has one and whose arguments are all there. */
export function formatFirstKnown(
  { formatMessage }: Formatter,
  ids: readonly string[],
  values?: MessageArguments,
): string | undefined {
  for (const id of ids) {
    const text = formatMessage({ id }, values);
    if (text !== id) return text;
  }
  return undefined;
}

/** "room.view.sea", but not "18.5m²". */
const LOOKS_LIKE_AN_ID = /^[a-z][\w-]*(\.[\w-]+)+\.?$/i;

/** For fields that hold a message id or a finished text: guests never read an id. Without a `fallback` it is left out. */
export function formatServerText(intl: Formatter, text: string | null | undefined, fallback = ""): string {
  if (!text) return "";
  return formatFirstKnown(intl, [text]) ?? (LOOKS_LIKE_AN_ID.test(text) ? fallback : text);
}

/** The name of a kind of extras. */
export const formatAddonCategory = (intl: Formatter, name: string): string =>
  formatServerText(intl, name, intl.formatMessage({ id: "common.addon.other" }));

/** Says the same without a link that has no address. */
const WITHOUT_LINK: ReadonlyMap<unknown, string> = new Map([
  [
    "error.booking.blacklistedCustomerException.description_2.0",
    "error.booking.blacklistedCustomerException.description_2.app",
  ],
]);

/**
 * What a server says of a refusal (its `detail`): a message id as a rule, but it may be anything, and guests read only
 * what a catalogue holds. `offerName` fills the gap that some texts have for it.
 */
export function getRefusalText(detail: unknown, offerName = ""): string {
  const id = typeof detail === "string" ? (WITHOUT_LINK.get(detail) ?? detail) : "";
  const text = id && formatFirstKnown(intlShape, [id]);
  if (!text) return intlShape.formatMessage({ id: "common.message.error.occurred" });
  return text.replace("%roomName%", () => offerName).replaceAll(/ {2,}/g, " ");
}
