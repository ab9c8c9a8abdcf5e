import type { ReactNode } from "react";
import { ActivityIndicator, Platform, StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { colors } from "@/design-system/theme/tokens";

interface OutdatedVeilProps {
  /** What is inside answers an earlier question, another day's for instance; the new answer is on its way. */
  isOutdated: boolean;
  /** Where the waiting sign stands, from the upper edge. */
  loaderTop?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Nobody takes the last day's prices, or another city's, for those of the search above them. */
export function OutdatedVeil({ isOutdated, loaderTop = 0, style, children }: OutdatedVeilProps) {
  return (
    // Android would call what is inside busy for ever.
    <View aria-busy={Platform.OS === "web" ? isOutdated : undefined}>
      {/* With its own place among the system's views, which would otherwise be hung in anew with each new look. */}
      <View collapsable={false} style={[style, isOutdated && styles.faded]}>
        {children}
      </View>
      {isOutdated && (
        <ActivityIndicator
          size="large"
          color={colors.shadowBlack}
          style={[styles.loader, { top: loaderTop }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  faded: { opacity: 0.35 },
  // Beside the content, so that nothing moves when it comes and goes.
  loader: { position: "absolute", left: 0, right: 0 },
});
