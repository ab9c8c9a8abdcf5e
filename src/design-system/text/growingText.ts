import { PixelRatio, Platform, StyleSheet, type StyleProp, type TextStyle } from "react-native";

/**
 * For a text that follows the system's text size up to `most` times its own. Android keeps only the letters to that
 * limit while the line height goes on growing, which pulls the lines apart: there the text gets its final sizes. A
 * change of the system's setting starts the screens anew.
 */
export function growingText(style: StyleProp<TextStyle>, most: number | null) {
  const scale = PixelRatio.getFontScale();
  if (Platform.OS !== "android" || scale === 1) return { maxFontSizeMultiplier: most, style };
  const factor = most ? Math.min(scale, most) : scale;
  const grown = (size: number | undefined) => size && size * factor;
  const { fontSize, lineHeight, letterSpacing, ...rest } = StyleSheet.flatten(style);
  return {
    allowFontScaling: false,
    style: {
      ...rest,
      fontSize: grown(fontSize),
      lineHeight: grown(lineHeight),
      letterSpacing: grown(letterSpacing),
    },
  };
}
