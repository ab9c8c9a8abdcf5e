import { StyleSheet, View } from "react-native";

import { Pulse } from "@/design-system/display/Pulse";
import { colors, radius } from "@/design-system/theme/tokens";

/** The top of the page in outline, while it loads. */
export function HotelDetailsSkeleton() {
  return (
    <Pulse style={styles.skeleton}>
      <View style={[styles.shape, styles.photo]} />
      <View style={styles.column}>
        <View style={[styles.shape, { width: 150, height: 25, marginTop: 10 }]} />
        <View style={[styles.shape, { width: 120, height: 15, marginTop: 10 }]} />
        <View style={styles.spread}>
          <View style={styles.score}>
            <View style={[styles.shape, styles.rounded, { width: 60, height: 40 }]} />
            <View style={[styles.shape, { width: 40, height: 15 }]} />
          </View>
          <View style={[styles.shape, { width: 100, height: 35 }]} />
        </View>
        <View style={[styles.shape, { width: 250, height: 15, marginVertical: 20 }]} />
        <View style={styles.tabs}>
          {[0, 1, 2, 3].map((tab) => (
            <View key={tab} style={[styles.shape, styles.rounded, { width: 80, height: 35 }]} />
          ))}
        </View>
        <View style={[styles.shape, styles.field]} />
        <View style={[styles.shape, { width: 200, height: 30, marginTop: 40 }]} />
        <View style={[styles.shape, styles.rounded, { width: 280, height: 400, marginTop: 20 }]} />
      </View>
    </Pulse>
  );
}

const styles = StyleSheet.create({
  skeleton: { flex: 1, overflow: "hidden" },
  shape: { backgroundColor: colors.shadowBlack10 },
  rounded: { borderRadius: radius.sm },
  photo: { width: "100%", height: 250 },
  column: { paddingHorizontal: 10 },
  spread: { flexDirection: "row", justifyContent: "space-between", alignItems: "flex-start", marginTop: 10 },
  score: { flexDirection: "row", alignItems: "center", gap: 10, marginTop: 10 },
  tabs: { flexDirection: "row", gap: 10 },
  field: { height: 60, marginTop: 30, marginHorizontal: 15, borderRadius: radius.xs },
});
