import type { Ref } from "react";
import { Platform, StyleSheet, Text, type TextProps } from "react-native";

import { growingText } from "@/design-system/text/growingText";
import { useTheme } from "@/design-system/theme/DSThemeProvider";
import type { ColorToken, Typography, TypoVariant } from "@/design-system/theme/tokens";

export interface DSTextProps extends TextProps {
  ref?: Ref<Text>;
  typo?: TypoVariant;
  /** Without one, the variant's own colour. */
  color?: ColorToken;
  /** The system's larger-text setting leaves the text as it is; unlocked, it grows up to 1.3 times. */
  maxFontSizeLocked?: boolean;
  /** A text that is asked to shrink to fit stays as it is; unlocked, it shrinks down to 0.8 times. */
  minFontSizeLocked?: boolean;
}

export function DSText({
  typo = "body1_neutral",
  color,
  maxFontSizeLocked = true,
  minFontSizeLocked = true,
  maxFontSizeMultiplier = maxFontSizeLocked ? 1 : 1.3,
  style,
  ...textProps
}: DSTextProps) {
  const theme = useTheme();
  return (
    <Text
      minimumFontScale={minFontSizeLocked ? 1 : 0.8}
      // Korean lines end between words.
      lineBreakStrategyIOS="hangul-word"
      {...growingText(
        [
          theme.fonts[typo],
          Platform.OS !== "web" && roomForAccents(theme.fonts[typo]),
          color && { color: theme.colors[color] },
          styles.shrinkInRow,
          style,
        ],
        maxFontSizeMultiplier,
      )}
      {...textProps}
    />
  );
}

/**
 * Phones cut off what stands out of a text's first line, and iPhones take all that a line lacks from its top: "É" lost its
 * accent there.
 */
const roomForAccents = ({ fontSize, lineHeight }: Typography) => ({
  lineHeight: Math.max(lineHeight, Math.ceil(1.24 * fontSize)),
});

const styles = StyleSheet.create({
  shrinkInRow: { flexShrink: 1 },
});
