import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { DSText } from "@/design-system/text/DSText";
import type { ColorToken, TypoVariant } from "@/design-system/theme/tokens";

interface BreakdownLineProps {
  label: string;
  /** Before the label. */
  badge?: ReactNode;
  typo?: TypoVariant;
  color?: ColorToken;
  /** At the right: an amount as a rule. */
  value?: ReactNode;
  /** Under the label. */
  children?: ReactNode;
}

/** What something is called, and what it costs. Long names wrap, amounts never do. */
export function BreakdownLine({
  label,
  badge,
  typo = "body3_neutral",
  color = "shadowBlack",
  value,
  children,
}: BreakdownLineProps) {
  return (
    <View style={styles.line}>
      {badge}
      <View style={styles.label}>
        <DSText typo={typo} color={color}>
          {label}
        </DSText>
        {children}
      </View>
      {typeof value === "string" ? (
        <DSText typo="body3_neutral" color={color}>
          {value}
        </DSText>
      ) : (
        value
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", gap: 12 },
  label: { flex: 1 },
});
