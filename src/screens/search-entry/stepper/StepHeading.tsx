import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { DSText } from "@/design-system/text/DSText";

interface StepHeadingProps {
  text: string;
  /** At the end of the line. */
  children?: ReactNode;
}

export const STEP_HEADING_HEIGHT = 48;

export function StepHeading({ text, children }: StepHeadingProps) {
  return (
    <View style={styles.line}>
      <DSText typo="title4" role="heading" numberOfLines={2}>
        {text}
      </DSText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    height: STEP_HEADING_HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    paddingHorizontal: 20,
  },
});
