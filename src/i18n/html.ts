/** Server texts that hold HTML, as plain text. */
import { decodeHTML } from "entities/lib/decode.js";

export function stripHtmlTags(html: string | null | undefined): string {
  if (!html) return "";
  const text = html
    .replace(/<style>[^<]*<\/?style>/g, "")
    .replace(/[\r\n]/g, "")
    .replace(/<br *\/?>/g, "\n")
    .replace(/<\/p\/?>/g, "\n ")
    .replace(/<p\/?>/g, "")
    .replace(/<[^>]*>/g, "");
  return decodeHTML(text);
}

/** Search suggestions mark the matched letters in bold. */
export function removeBoldTags(text: string | null | undefined): string | undefined {
  return text ? text.replace(/<\/?b>/g, "") : undefined;
}
