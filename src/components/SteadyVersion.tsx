import { useEffect, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import type { FeatureKey } from "@/analytics/experiments/featureKeys";
import { useVariationsStore } from "@/analytics/experiments/useVariationsStore";
import { useScreenReader } from "@/design-system/speech/useScreenReader";

interface SteadyVersionProps {
  feature: FeatureKey;
  children: ReactNode;
}

/**
 * Screens that an experiment replaces as a whole. The A/B client may answer long after they are shown: from the first
 * touch on they stay as they are for this launch. A screen reader presses without one: with it, from the start.
 */
export function SteadyVersion({ feature, children }: SteadyVersionProps) {
  const isHeard = useScreenReader();
  useEffect(() => {
    if (isHeard) useVariationsStore.getState().keepVariation(feature);
  }, [isHeard, feature]);
  return (
    <View
      style={styles.screens}
      // Asked at every touch, before what is touched; the touch isn't taken.
      onStartShouldSetResponderCapture={() => {
        useVariationsStore.getState().keepVariation(feature);
        return false;
      }}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ screens: { flex: 1 } });
