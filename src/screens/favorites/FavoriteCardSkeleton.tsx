import { StyleSheet, View, type DimensionValue } from "react-native";

import { colors, radius, shadows } from "@/design-system/theme/tokens";

/** Where a favourite hotel's card will stand. */
export function FavoriteCardSkeleton() {
  return (
    <View style={styles.card}>
      <View style={styles.cover} />
      <View style={styles.content}>
        <Bar width={180} height={20} />
        <View style={styles.row}>
          <Bar width={70} height={14} />
          <Bar width={80} height={14} />
        </View>
        <View style={styles.footer}>
          <View style={styles.row}>
            <Bar width={40} height={14} />
            <Bar width={2} height={14} />
            <Bar width={40} height={14} />
          </View>
          <View style={styles.price}>
            <Bar width={70} height={30} />
            <View style={styles.row}>
              <Bar width={40} height={20} />
              <Bar width={50} height={12} />
            </View>
          </View>
        </View>
      </View>
    </View>
  );
}

function Bar({ width, height }: { width: DimensionValue; height: number }) {
  return <View style={[styles.bar, { width, height }]} />;
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 20,
    borderRadius: radius.sm,
    backgroundColor: colors.pureCloud,
    ...shadows[100],
  },
  cover: {
    height: 147,
    borderTopLeftRadius: radius.sm,
    borderTopRightRadius: radius.sm,
    backgroundColor: colors.shadowBlack10,
  },
  content: { gap: 10, padding: 16, paddingTop: 12 },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  footer: { flexDirection: "row", alignItems: "flex-end", justifyContent: "space-between" },
  price: { alignItems: "flex-end", gap: 8 },
  bar: { borderRadius: radius.xs, backgroundColor: colors.shadowBlack10 },
});
