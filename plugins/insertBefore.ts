/** Into a file of the native projects, before what their template has there; once, however often they are written. */
export function insertBefore(place: string, addition: string, contents: string): string {
  if (contents.includes(addition)) return contents;
  if (!contents.includes(place)) {
    const remedy =
      'the folder is an old one, which "npx expo prebuild --clean" replaces, or the template has changed.';
    throw new Error(`No "${place.trim()}" there: ${remedy}`);
  }
  return contents.replace(place, addition + place);
}
