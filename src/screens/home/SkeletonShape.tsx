import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { colors } from "@/design-system/theme/tokens";

interface SkeletonShapeProps {
  width?: number;
  height: number;
  radius?: number;
  style?: StyleProp<ViewStyle>;
}

/** Where a text, picture or card will stand; as wide as its parent unless told otherwise. */
export function SkeletonShape({ width, height, radius = 4, style }: SkeletonShapeProps) {
  return <View style={[styles.shape, { width, height, borderRadius: radius }, style]} />;
}

/** A section's title. */
export function SkeletonTitle({ width, actionWidth }: { width: number; actionWidth?: number }) {
  return (
    <View style={styles.title}>
      <SkeletonShape width={width} height={16} />
      {actionWidth !== undefined && <SkeletonShape width={actionWidth} height={14} />}
    </View>
  );
}

const styles = StyleSheet.create({
  shape: { backgroundColor: colors.shadowBlack10 },
  title: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: 22,
    marginTop: 48,
    marginBottom: 16,
  },
});
