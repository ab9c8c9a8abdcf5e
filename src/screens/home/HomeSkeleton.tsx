import { StyleSheet, View } from "react-native";

import { Pulse } from "@/design-system/display/Pulse";

import { HOME_CARDS_HORIZONTAL_PADDING } from "./homeCards";
import { HOME_PILLS } from "./quick-filters/homePills";
import { HOME_SECTIONS } from "./sections";
import { SkeletonShape } from "./SkeletonShape";

/** The top of the page in outline, while its sections load. */
export function HomeSkeleton() {
  return (
    <Pulse testID="home-skeleton" style={styles.page}>
      <View style={styles.header}>
        <View>
          <SkeletonShape width={130} height={28} />
          <SkeletonShape width={170} height={16} style={{ marginTop: 6 }} />
        </View>
        <SkeletonShape width={47} height={47} radius={24} />
      </View>
      <SkeletonShape height={56} radius={28} style={{ marginTop: 24 }} />
      <View style={styles.aroundMe}>
        <SkeletonShape width={16} height={16} radius={8} />
        <SkeletonShape width={110} height={10} />
      </View>
      <View style={styles.pills}>
        {HOME_PILLS.map(({ key }) => (
          <View key={key} style={styles.pill}>
            <SkeletonShape width={56} height={56} radius={16} />
            <SkeletonShape width={36} height={10} style={{ marginTop: 12 }} />
          </View>
        ))}
      </View>
      {HOME_SECTIONS.map(({ name, Skeleton }) => Skeleton && <Skeleton key={name} />)}
    </Pulse>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: "hidden", paddingTop: 16, paddingHorizontal: HOME_CARDS_HORIZONTAL_PADDING },
  header: { flexDirection: "row", justifyContent: "space-between" },
  aroundMe: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    height: 18,
    marginTop: 20,
  },
  pills: { flexDirection: "row", gap: 12, marginTop: 35 },
  pill: { flex: 1, alignItems: "center", height: 82 },
});
