import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { colors, radius, shadows } from "@/design-system/theme/tokens";

interface OfferCardFrameProps {
  /** The hours, above the card. */
  heading: ReactNode;
  /** A gradient, of which a band shows under the card's lower edge. */
  glow: ReactNode;
  testID?: string;
  children: ReactNode;
}

/** The white card of an offer under its heading. */
export function OfferCardFrame({ heading, glow, testID, children }: OfferCardFrameProps) {
  return (
    <View testID={testID} style={styles.offer}>
      {heading}
      <View>
        <View style={styles.glow}>{glow}</View>
        <View style={styles.card}>{children}</View>
      </View>
    </View>
  );
}

const GLOW_HEIGHT = 5;

const styles = StyleSheet.create({
  offer: { paddingHorizontal: 20, gap: 16 },
  glow: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: -GLOW_HEIGHT,
    height: 40,
    borderRadius: radius.md,
    overflow: "hidden",
  },
  card: { borderRadius: radius.md, backgroundColor: colors.pureCloud, ...shadows[100] },
});
