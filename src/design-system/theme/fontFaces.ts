import { Asset } from "expo-asset";

export const fontFaces = [
  { family: "Maison Neue", weight: 700, file: require("@/assets/fonts/MaisonNeue-700.ttf") },
  { family: "Manrope", weight: 400, file: require("@/assets/fonts/Manrope-400.ttf") },
  { family: "Manrope", weight: 500, file: require("@/assets/fonts/Manrope-500.ttf") },
  { family: "Manrope", weight: 600, file: require("@/assets/fonts/Manrope-600.ttf") },
  { family: "Manrope", weight: 700, file: require("@/assets/fonts/Manrope-700.ttf") },
  { family: "Manrope", weight: 800, file: require("@/assets/fonts/Manrope-800.ttf") },
  { family: "Poppins", weight: 400, file: require("@/assets/fonts/Poppins-400.ttf") },
];

/**
 * Declares the fonts to the browser, which then loads the file that fits a text's family and weight. The page that tests
 * draw in has no fonts.
 */
export function installFontFaces(): void {
  if (typeof FontFace === "undefined") return;
  for (const { family, weight, file } of fontFaces) {
    const source = `url("${Asset.fromModule(file).uri}")`;
    document.fonts.add(new FontFace(family, source, { weight: String(weight), display: "block" }));
  }
}
