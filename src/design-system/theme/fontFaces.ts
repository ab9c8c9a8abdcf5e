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

const STYLE_ID = "font-faces";

/** Declares the fonts to the browser, which then picks the file that fits a text's family and weight. */
export function installFontFaces(): void {
  if (typeof document === "undefined" || document.getElementById(STYLE_ID)) return;
  const style = document.createElement("style");
  style.id = STYLE_ID;
  style.textContent = fontFaces
    .map(
      ({ family, weight, file }) =>
        `@font-face{font-family:"${family}";font-weight:${weight};font-display:block;src:url("${Asset.fromModule(file).uri}")}`,
    )
    .join("\n");
  document.head.append(style);
}
