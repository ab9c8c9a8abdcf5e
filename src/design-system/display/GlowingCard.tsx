import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { colors, radius, shadows, type RadiusToken } from "@/design-system/theme/tokens";

interface GlowingCardProps {
  /** A gradient, of which a band shows under the card's lower edge. */
  glow: ReactNode;
  corners?: RadiusToken;
  children: ReactNode;
}

/** The white card of an offer. */
export function GlowingCard({ glow, corners = "md", children }: GlowingCardProps) {
  const borderRadius = radius[corners];
  return (
    <View>
      <View style={[styles.glow, { borderRadius }]}>{glow}</View>
      <View style={[styles.card, { borderRadius }]}>{children}</View>
    </View>
  );
}

const GLOW_HEIGHT = 5;

const styles = StyleSheet.create({
  glow: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: -GLOW_HEIGHT,
    height: 40,
    overflow: "hidden",
  },
  card: { backgroundColor: colors.pureCloud, ...shadows[100] },
});
