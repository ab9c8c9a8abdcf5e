/** Texts that a server names by message id. It may know ids that this version of the app doesn't. */
import type { Formatter, MessageArguments } from "./formatter";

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
