import { Asset } from "expo-asset";

import { fontFiles } from "./fontFiles";

/**
 * Declares the fonts to the browser, which then loads the file that fits a text's family and weight. The page that tests
 * draw in has no fonts.
 */
export function installFontFaces(): void {
  if (typeof FontFace === "undefined") return;
  for (const { family, weight, file } of fontFiles) {
    const source = `url("${Asset.fromModule(file).uri}")`;
    document.fonts.add(new FontFace(family, source, { weight: String(weight), display: "block" }));
  }
}
