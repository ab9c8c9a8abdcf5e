import { StyleSheet, View } from "react-native";

import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";

interface DottedLineProps {
  children: string;
  hasDot?: boolean;
}

/** One statement of a list. */
export function DottedLine({ children, hasDot = true }: DottedLineProps) {
  return (
    <View style={styles.line}>
      {hasDot && <View style={styles.dot} />}
      <DSText typo="body3_neutral" color="shadowBlack80">
        {children}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", gap: 8 },
  // In the middle of the first line.
  dot: { width: 4, height: 4, marginTop: 9, borderRadius: 2, backgroundColor: colors.shadowBlack80 },
});
