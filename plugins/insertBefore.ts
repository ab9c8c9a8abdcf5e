/** Into a file of the native projects, before what their template has there; once, however often they are written. */
export function insertBefore(place: string, addition: string, contents: string): string {
  if (contents.includes(addition)) return contents;
  if (!contents.includes(place)) throw new Error(`The template has no "${place.trim()}" there by now.`);
  return contents.replace(place, addition + place);
}
