import { StyleSheet, View, type TextStyle } from "react-native";

import { useTheme } from "@/design-system/theme/DSThemeProvider";

import { DSText } from "./DSText";
import type { GradientTextProps } from "./GradientText.types";

/** Text whose letters are cut out of a gradient: a browser clips the background to them. */
export function GradientText({ variant, containerStyle, testID, style, ...textProps }: GradientTextProps) {
  const colors = useTheme().gradients[variant].map((stop) => stop.color);
  const cutOut = {
    backgroundImage: `linear-gradient(to right, ${colors.join(", ")})`,
    backgroundClip: "text",
    color: "transparent",
  } as TextStyle;
  return (
    <View testID={testID} style={[styles.container, containerStyle]}>
      <DSText {...textProps} style={[styles.text, style, cutOut]} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { justifyContent: "center" },
  // As wide as the container, so that the colours spread over all of it.
  text: { textAlign: "center" },
});
