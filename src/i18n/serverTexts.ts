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

const LOOKS_LIKE_AN_ID = /^[\w-]+(\.[\w-]+)+\.?$/;

/** For fields that hold a message id or a finished text: guests never read an id. */
export function formatServerText(intl: Formatter, text: string, fallback: string): string {
  return formatFirstKnown(intl, [text]) ?? (LOOKS_LIKE_AN_ID.test(text) ? fallback : text);
}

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
