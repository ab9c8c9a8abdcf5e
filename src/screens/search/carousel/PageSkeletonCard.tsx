import { StyleSheet, View } from "react-native";

import { colors, radius, shadows } from "@/design-system/theme/tokens";

import { CARD_HEIGHT } from "../map/viewMotion";

/** Where the first card of the page before or after will stand. */
export function PageSkeletonCard({ testID }: { testID: string }) {
  return (
    <View testID={testID} style={styles.card}>
      <View style={styles.photo} />
      <View style={styles.body}>
        <View style={[styles.block, { width: "70%", height: 18 }]} />
        <View style={[styles.block, { width: "45%", height: 12 }]} />
        <View style={styles.footer}>
          <View style={[styles.block, { width: "40%", height: 14 }]} />
          <View style={[styles.block, { width: 72, height: 28 }]} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    height: CARD_HEIGHT,
    borderRadius: radius.sm,
    overflow: "hidden",
    backgroundColor: colors.pureCloud,
    ...shadows[100],
  },
  photo: { height: 147, backgroundColor: colors.shadowBlack10 },
  body: { flex: 1, gap: 12, padding: 16 },
  block: { borderRadius: radius.xs, backgroundColor: colors.shadowBlack10 },
  footer: { flex: 1, flexDirection: "row", alignItems: "flex-end", justifyContent: "space-between" },
});
