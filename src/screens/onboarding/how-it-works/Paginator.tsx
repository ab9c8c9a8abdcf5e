import { StyleSheet, View } from "react-native";
import Animated, {
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  type SharedValue,
} from "react-native-reanimated";

import { colors } from "@/design-system/theme/tokens";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";

interface PaginatorProps {
  /** The slides, each as wide as the window. */
  data: readonly unknown[];
  /** How far the guest has moved them. */
  scrollX: SharedValue<number>;
}

/** A dot for each slide; the current one grows and darkens with the guest's finger. */
export function Paginator({ data, scrollX }: PaginatorProps) {
  return (
    <View aria-hidden style={styles.row}>
      {data.map((_slide, index) => (
        <Dot key={index} index={index} scrollX={scrollX} />
      ))}
    </View>
  );
}

function Dot({ index, scrollX }: { index: number; scrollX: SharedValue<number> }) {
  const width = useAppWindowWidth();
  const look = useAnimatedStyle(() => {
    const places = [(index - 1) * width, index * width, (index + 1) * width];
    const diameter = interpolate(scrollX.get(), places, [6, 8, 6], "clamp");
    return {
      width: diameter,
      height: diameter,
      backgroundColor: interpolateColor(scrollX.get(), places, [
        colors.shadowBlack10,
        colors.shadowBlack,
        colors.shadowBlack10,
      ]),
    };
  });
  return <Animated.View style={[styles.dot, look]} />;
}

const styles = StyleSheet.create({
  row: { height: 40, flexDirection: "row", alignItems: "center", justifyContent: "center" },
  dot: { marginHorizontal: 8, borderRadius: 4 },
});
