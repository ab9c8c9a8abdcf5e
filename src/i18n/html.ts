/** Server texts that hold HTML, as plain text. */
import { decodeHTML } from "entities/lib/decode.js";

/** Neighbours count as one. A paragraph's and a line's own tags are read below, unless they stand beside one of the others. */
const BLOCK_TAGS = / ?(?:<\/?(?:li|[ou]l|div|h[1-6]|p|br)\b[^>]*> ?)+/gi;
const BLOCK_TAG = /<\/?(?:li|[ou]l|div|h)/i;

export function stripHtmlTags(html: string | null | undefined): string {
  if (!html) return "";
  const text = html
    .replace(/<(style|script)\b[^>]*>.*?<\/\1>/gis, "")
    // In HTML the end of a line is a blank between two words, and nothing beside the tags that end one.
    .replace(/\s*[\r\n]+\s*/g, " ")
    .replace(BLOCK_TAGS, (tags) => (BLOCK_TAG.test(tags) ? "\n" : tags))
    .replace(/ ?<br *\/?> ?/g, "\n")
    .replace(/<\/p\/?> ?/g, "\n ")
    .replace(/<p\/?> ?/g, "")
    // Not the "<" of "children < 12 years".
    .replace(/<[a-z/!?][^>]*>/gi, "");
  return decodeHTML(text.replace(/^\n/, ""));
}

/** Stands where a paragraph begins; no text has it. */
const PARAGRAPH = "\uE000";

/** What hotels write is read whatever its tags look like, and tables row by row. */
const toPlainTags = (html: string): string =>
  html
    .replace(/<\/?br\b[^>]*>/gi, "<br>")
    .replace(/<p\b[^>]*>/gi, PARAGRAPH)
    .replace(/<\/p\b[^>]*>/gi, "</p>")
    .replace(/<\/t[dh]\s*>/gi, " ")
    .replace(/<\/?(?:table|thead|tbody|tfoot|tr|dl|dt|dd|hr|section|blockquote)\b[^>]*>/gi, "<div>");

/** The same for reading: each paragraph a line, without the room that the tags leave around it. */
export const readableText = (html: string | null | undefined): string =>
  stripHtmlTags(toPlainTags(html ?? ""))
    // It begins a line, unless it stands at the beginning of one.
    .replace(/(\n\s*)?\uE000/g, (_, lineEnd?: string) => lineEnd ?? "\n")
    .replace(/[^\S\n]*\n[^\S\n]*/g, "\n")
    .trim();

/** Search suggestions mark the matched letters in bold. */
export function removeBoldTags(text: string | null | undefined): string | undefined {
  return text ? text.replace(/<\/?b>/g, "") : undefined;
}
