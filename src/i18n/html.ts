/** Server texts that hold HTML, as plain text. */
import { decodeHTML } from "entities/lib/decode.js";

export function stripHtmlTags(html: string | null | undefined): string {
  if (!html) return "";
  const text = html
    .replace(/<(style|script)\b[^>]*>.*?<\/\1>/gis, "")
    // In HTML the end of a line is a blank between two words, and nothing beside the tags that end one.
    .replace(/\s*[\r\n]+\s*/g, " ")
    .replace(/ ?<br *\/?> ?/g, "\n")
    .replace(/<\/p\/?> ?/g, "\n ")
    .replace(/<p\/?> ?/g, "")
    // Not the "<" of "children < 12 years".
    .replace(/<[a-z/!?][^>]*>/gi, "");
  return decodeHTML(text);
}

/** The same for reading: each paragraph a line, without the room that the tags leave around it. */
export const readableText = (html: string | null | undefined): string =>
  stripHtmlTags(html)
    .replace(/[^\S\n]*\n[^\S\n]*/g, "\n")
    .trim();

/** Search suggestions mark the matched letters in bold. */
export function removeBoldTags(text: string | null | undefined): string | undefined {
  return text ? text.replace(/<\/?b>/g, "") : undefined;
}
