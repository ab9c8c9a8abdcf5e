import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

export function WindowOverlay({ children }: { children: ReactNode }) {
  return <View style={styles.overlay}>{children}</View>;
}

const styles = StyleSheet.create({ overlay: { ...StyleSheet.absoluteFill, pointerEvents: "box-none" } });
