import type { ReactNode } from "react";
import { ActivityIndicator, Platform, StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { colors } from "@/design-system/theme/tokens";

interface OutdatedVeilProps {
  /** The offers inside are another day's; those of the page's date are on their way. */
  isOutdated: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Nobody takes the last day's prices for those of the date above them. */
export function OutdatedVeil({ isOutdated, style, children }: OutdatedVeilProps) {
  return (
    // Android would call the offers busy for ever.
    <View aria-busy={Platform.OS === "web" ? isOutdated : undefined}>
      {/* With its own place among the system's views, which would otherwise be hung in anew with each new look. */}
      <View collapsable={false} style={[style, isOutdated && styles.faded]}>
        {children}
      </View>
      {isOutdated && <ActivityIndicator size="large" color={colors.shadowBlack} style={styles.loader} />}
    </View>
  );
}

const styles = StyleSheet.create({
  faded: { opacity: 0.35 },
  // Beside the first hours, so that nothing moves when it comes and goes.
  loader: { position: "absolute", top: 0, left: 0, right: 0 },
});
