import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { DSText } from "@/design-system/text/DSText";
import { colors, type ColorToken } from "@/design-system/theme/tokens";

interface ExampleProps {
  /** The state or use shown. */
  title: string;
  children: ReactNode;
  /** Side by side, wrapping. */
  isRow?: boolean;
  /** For what brings its own room at the sides of the page. */
  isFullWidth?: boolean;
  background?: ColorToken;
}

/** One state of a component, under its name. */
export function Example({ title, children, isRow = false, isFullWidth = false, background }: ExampleProps) {
  return (
    <View style={styles.example}>
      <DSText typo="captionMedium" color="shadowBlack60">
        {title}
      </DSText>
      <View
        style={[
          styles.stage,
          isRow && styles.row,
          isFullWidth && styles.fullWidth,
          background && [styles.coloured, { backgroundColor: colors[background] }],
        ]}
      >
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  example: { gap: 8 },
  stage: { gap: 12 },
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center" },
  fullWidth: { marginHorizontal: -20 },
  coloured: { padding: 12, borderRadius: 10 },
});
