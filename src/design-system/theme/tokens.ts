/** The design tokens: the one look of the app, whatever the device's appearance. */

import { Platform } from "react-native";

export const colors = {
  sunshineYellow: "#FFC536",
  sunshineYellowLight: "#FFF9EB",
  hotTangerine: "#F66236",
  purpleDawn: "#6E69AC",
  purpleWhite: "#F1EFFF",
  purpleWhiteLight: "#F8F7FB",
  blueSky: "#3597C8",
  pureCloud: "#FFFFFF",
  orangeJuice: "#FE7335",
  pacificBlue: "#3CB1CC",
  cloudBlue: "#3597C8",
  cloudBlueLight: "#F4F7FA",
  smartBlue: "#51B0B0",
  aquaFria: "#B7D5D5",
  aquaFriaLight: "#F3F9F9",
  watermelon: "#F45C5A",
  coralPink: "#FF7A6A",
  palePink: "#FF9493",
  palePinkLight: "#FFF7F9",
  palePinkGiftCard: "#FFE5EA",
  watermelon120: "#E74542",
  sunshineYellow120: "#E9AF1E",
  blueSky120: "#3180A8",
  green: "#4A8C8C",
  smartBlue120: "#42A6A6",
  shadowBlack: "#292935",
  shadowBlack80: "#54545D",
  shadowBlack60: "#7F7F86",
  shadowBlack40: "#A9A9AE",
  shadowBlack20: "#D4D4D7",
  shadowBlack10: "#EAEAEB",
  shadowBlack3: "#F9F9F9",
  shadowBlack5: "#F2F2F3",
  black: "#000000",
} as const;

export type ColorToken = keyof typeof colors;

/** The display typeface is a licensed one; the font files that ship under its name are a free stand-in. */
const DISPLAY = "Maison Neue";
const BODY = "Manrope";

type FontWeight = "500" | "600" | "700";

export interface Typography {
  fontFamily: string;
  fontSize: number;
  lineHeight: number;
  fontWeight: FontWeight;
  /** A colour value, not a token name. */
  color: string;
  letterSpacing?: number;
}

function typography(
  fontFamily: string,
  fontSize: number,
  lineHeight: number,
  fontWeight: FontWeight,
  color: ColorToken = "shadowBlack",
): Typography {
  return { fontFamily, fontSize, lineHeight, fontWeight, color: colors[color] };
}

export const fonts = {
  headline: typography(DISPLAY, 36, 40, "700"),
  headline2: typography(DISPLAY, 32, 38, "700"),
  discountTag_large: typography(DISPLAY, 12, 16, "700"),
  title1: typography(DISPLAY, 24, 28, "700"),
  titleLarge: typography(DISPLAY, 28, 30, "700"),
  title2: typography(BODY, 22, 26, "600"),
  title3: typography(BODY, 18, 24, "600"),
  title4: typography(BODY, 16, 22, "700"),
  title5: { ...typography(BODY, 14, 22, "600"), letterSpacing: 1.17 },
  title6: typography(BODY, 14, 18, "600"),
  title7: typography(BODY, 12, 18, "700"),
  button: typography(BODY, 12, 18, "600"),
  buttonLarge: typography(BODY, 15, 20, "600"),
  formLarge: typography(BODY, 16, 20, "600"),
  formSmall: typography(BODY, 12, 20, "600"),
  body1_neutral: typography(BODY, 18, 28, "600"),
  body1_focus: typography(BODY, 18, 28, "600"),
  body1_bold: typography(BODY, 18, 28, "700"),
  body2_neutral: typography(BODY, 16, 24, "500"),
  body2_focus: typography(BODY, 14, 22, "600"),
  body2_bold: typography(BODY, 14, 22, "700"),
  body3_neutral: typography(BODY, 14, 22, "500"),
  body3_focus: typography(BODY, 14, 22, "600"),
  body3_bold: typography(BODY, 14, 22, "700"),
  body4_neutral: typography(BODY, 12, 16, "500"),
  body4_focus: typography(BODY, 12, 16, "600"),
  body4_bold: typography(BODY, 12, 16, "700"),
  body4_grey_bold: typography(BODY, 12, 18, "700", "shadowBlack60"),
  body5_neutral: typography(BODY, 10, 16, "500"),
  body5_bold: typography(BODY, 10, 16, "700"),
  captionLarge: typography(BODY, 14, 16, "500"),
  captionMedium: typography(BODY, 12, 16, "500"),
  captionSmall: typography(BODY, 12, 16, "500"),
  captionLarge_focus: typography(BODY, 14, 16, "700"),
  captionMedium_focus: typography(BODY, 12, 16, "700"),
  captionSmall_focus: typography(BODY, 10, 14, "700"),
  captionNeutral: typography(BODY, 10, 14, "500"),
  includesFees: typography(BODY, 10, 14, "600", "shadowBlack40"),
};

export type TypoVariant = keyof typeof fonts;

interface GradientStop {
  /** In per cent. Drawn gradients spread their colours evenly and leave the positions aside. */
  position: number;
  color: string;
}

export const gradients = {
  generic: [
    { position: 0, color: "#FEB900" },
    { position: 33, color: "#FD7030" },
    { position: 66, color: "#FDAA9A" },
    { position: 100, color: "#B7D5D5" },
  ],
  primary: [
    { position: 0, color: "#F55F30" },
    { position: 50, color: "#FF9A9A" },
    { position: 100, color: "#FFC93D" },
  ],
  secondary: [
    { position: 0, color: "#0180BF" },
    { position: 43, color: "#52B7DF" },
    { position: 68, color: "#A9CFEA" },
    { position: 100, color: "#DEDFE3" },
  ],
  tertiary: [
    { position: 0, color: "#564256" },
    { position: 30, color: "#FC5E57" },
    { position: 48, color: "#FF8E7C" },
    { position: 76, color: "#CBD0E3" },
    { position: 100, color: "#E1E7FF" },
  ],
  quaternary: [
    { position: 0, color: "#FD7030" },
    { position: 66, color: "#FDAA9A" },
    { position: 100, color: "#B7D5D5" },
  ],
  quinary: [
    { position: 0, color: "#96ABF6" },
    { position: 62.97, color: "#9C43BC" },
  ],
  sunset: [
    { position: 0, color: "#FEB900" },
    { position: 90, color: "#FD7030" },
    { position: 100, color: "#FDAA9A" },
  ],
  sunrise: [
    { position: 0, color: "#F55F30" },
    { position: 50.52, color: "#FF9A9A" },
    { position: 100, color: "#FFC93D" },
  ],
  pool: [
    { position: 0, color: "#DEDFE3" },
    { position: 40.49, color: "#52B7DF" },
    { position: 100, color: "#0180BF" },
  ],
  lumivale: [
    { position: 0, color: "#6E87C5" },
    { position: 25, color: "#DFC7E2" },
    { position: 60, color: "#EB694090" },
    { position: 50, color: "#E1B6C2" },
    { position: 75, color: "#CD9DC5" },
  ],
  daypass: [
    { position: 0, color: "#3597C8" },
    { position: 54, color: "#51B0B0" },
    { position: 100, color: "#FFC536" },
  ],
  noGradient: [
    { position: 0, color: "transparent" },
    { position: 100, color: "transparent" },
  ],
} satisfies Record<string, GradientStop[]>;

export type GradientVariant = keyof typeof gradients;

export const radius = { xs: 5, sm: 10, md: 20, full: 9999 } as const;

export type RadiusToken = keyof typeof radius;

export const spacing = {
  s2: 2,
  s4: 4,
  s8: 8,
  s12: 12,
  s16: 16,
  s20: 20,
  s24: 24,
  s28: 28,
  s32: 32,
  s36: 36,
  s40: 40,
} as const;

/**
 * Android draws a shadow from the elevation alone; iOS and browsers draw the matching box shadow. Android's needs a
 * background on the element that carries it.
 */
function shadow(elevation: number, boxShadow: string): Shadow {
  return Platform.OS === "android" ? { shadowColor: "black", elevation } : { elevation, boxShadow };
}

export interface Shadow {
  elevation: number;
  shadowColor?: "black";
  boxShadow?: string;
}

const HIGH = "0px 4px 16px rgba(0, 0, 0, 0.16)";

export const shadows = {
  50: shadow(10, HIGH),
  100: shadow(5, "0px 2px 8px rgba(0, 0, 0, 0.14)"),
  200: shadow(10, HIGH),
  300: shadow(10, HIGH),
};

export type ShadowLevel = keyof typeof shadows;
