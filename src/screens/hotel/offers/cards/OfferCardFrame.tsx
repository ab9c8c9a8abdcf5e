import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { GlowingCard } from "@/design-system/display/GlowingCard";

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
      <GlowingCard glow={glow}>{children}</GlowingCard>
    </View>
  );
}

const styles = StyleSheet.create({ offer: { paddingHorizontal: 20, gap: 16 } });
