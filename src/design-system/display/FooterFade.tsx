import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet } from "react-native";

import { colors, type ColorToken } from "@/design-system/theme/tokens";

const HEIGHT = 25;

/** Shows that the page, whose colour it takes, goes on under the bar at its bottom. Stands inside that bar. */
export function FooterFade({ color }: { color: ColorToken }) {
  return <LinearGradient colors={[`${colors[color]}00`, colors[color]]} style={styles.fade} />;
}

const styles = StyleSheet.create({
  fade: { position: "absolute", top: -HEIGHT, left: 0, right: 0, height: HEIGHT, pointerEvents: "none" },
});
