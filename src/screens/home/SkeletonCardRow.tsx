import { StyleSheet, View } from "react-native";

import { useAppWindowWidth } from "@/design-system/window/AppWindow";

import { getHomeCardWidth, HOME_CARDS_GUTTER, HOME_CARDS_PEEK } from "./homeCards";
import { SkeletonShape } from "./SkeletonShape";

interface SkeletonCardRowProps {
  getHeight: (cardWidth: number) => number;
  radius: number;
}

/** One card, and what shows of the next. */
export function SkeletonCardRow({ getHeight, radius }: SkeletonCardRowProps) {
  const width = getHomeCardWidth(useAppWindowWidth());
  const card = { height: getHeight(width), radius };
  return (
    <View style={styles.row}>
      <SkeletonShape {...card} width={width} />
      <SkeletonShape {...card} width={HOME_CARDS_PEEK} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row", gap: HOME_CARDS_GUTTER } });
