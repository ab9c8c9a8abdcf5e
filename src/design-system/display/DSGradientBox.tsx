import { LinearGradient, type LinearGradientProps } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { lumivaleColors } from "@/design-system/theme/lumivaleColors";

interface DSGradientBoxProps {
  children: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  gradientColors?: LinearGradientProps["colors"];
}

/** Where the five colours meet, along a line that runs almost straight down. */
const STOPS = [0, 0.01, 0.5, 0.75, 1] as const;
const START = { x: 0.6, y: 0 };
const END = { x: 0.4, y: 1 };

/** A pill on a gradient, above what lies beside it. */
export function DSGradientBox({
  children,
  containerStyle,
  gradientColors = lumivaleColors,
}: DSGradientBoxProps) {
  return (
    <View style={[styles.container, containerStyle]}>
      <LinearGradient
        colors={gradientColors}
        locations={gradientColors.length === STOPS.length ? STOPS : undefined}
        start={START}
        end={END}
        style={styles.pill}
      >
        {children}
      </LinearGradient>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: "center", zIndex: 1 },
  pill: { paddingVertical: 6, paddingHorizontal: 12, borderRadius: 9999, overflow: "hidden" },
});
