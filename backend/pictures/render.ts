/** Turns drawings into pixels, off the main thread, and keeps the latest. */
import { renderAsync } from "@resvg/resvg-js";

import { FONT } from "./badges";
import type { Picture } from "./drawing";

const MOST_BYTES = 96 * 1024 * 1024;
const kept = new Map<string, Promise<Buffer>>();
let bytes = 0;

/** Two guests who look at one card share one rendering. */
export function rendered(key: string, draw: () => Picture): Promise<Buffer> {
  const known = kept.get(key);
  if (known) {
    // The last used stands last.
    kept.delete(key);
    kept.set(key, known);
    return known;
  }
  const { svg, crop } = draw();
  const options = { font: { fontFiles: [FONT], loadSystemFonts: false }, ...(crop && { crop }) };
  const picture = renderAsync(svg, options).then((image) => image.asPng());
  kept.set(key, picture);
  picture.then(
    (png) => {
      bytes += png.length;
      void forgetOldest();
    },
    () => kept.delete(key),
  );
  return picture;
}

async function forgetOldest(): Promise<void> {
  while (bytes > MOST_BYTES && kept.size > 1) {
    const [key, picture] = kept.entries().next().value!;
    kept.delete(key);
    bytes -= (await picture).length;
  }
}
