/** What a browser is given; phones get the same files from `fonts.json`. */
export const fontFiles = [
  { family: "Maison Neue", weight: 700, file: require("@/assets/fonts/MaisonNeue-700.ttf") },
  { family: "Manrope", weight: 400, file: require("@/assets/fonts/Manrope-400.ttf") },
  { family: "Manrope", weight: 500, file: require("@/assets/fonts/Manrope-500.ttf") },
  { family: "Manrope", weight: 600, file: require("@/assets/fonts/Manrope-600.ttf") },
  { family: "Manrope", weight: 700, file: require("@/assets/fonts/Manrope-700.ttf") },
  { family: "Manrope", weight: 800, file: require("@/assets/fonts/Manrope-800.ttf") },
  { family: "Poppins", weight: 400, file: require("@/assets/fonts/Poppins-400.ttf") },
];
