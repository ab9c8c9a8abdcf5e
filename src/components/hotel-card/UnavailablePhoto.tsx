import type { ReactNode } from "react";
import { Platform, StyleSheet, View } from "react-native";

import { radius } from "@/design-system/theme/tokens";

/** Older Androids can't, and would draw a black layer. */
const canBlend = Platform.OS !== "android" || Platform.Version >= 29;

/** Takes the colour out of a photo and veils it; pressing it still works. */
export function UnavailablePhoto({
  isUnavailable,
  children,
}: {
  isUnavailable: boolean;
  children: ReactNode;
}) {
  // One tree for both states, so that the photo doesn't load anew when the hotel sells out.
  return (
    <View style={isUnavailable && styles.group}>
      {children}
      {isUnavailable && canBlend && <View style={styles.grey} />}
      {isUnavailable && <View style={styles.veil} />}
    </View>
  );
}

const layer = { ...StyleSheet.absoluteFill, pointerEvents: "none" } as const;

const styles = StyleSheet.create({
  // The layers must keep to the photo's rounded corners.
  group: {
    isolation: "isolate",
    overflow: "hidden",
    borderTopLeftRadius: radius.sm,
    borderTopRightRadius: radius.sm,
  },
  grey: { ...layer, backgroundColor: "black", mixBlendMode: "saturation" },
  veil: { ...layer, backgroundColor: "rgba(255, 255, 255, 0.45)" },
});
