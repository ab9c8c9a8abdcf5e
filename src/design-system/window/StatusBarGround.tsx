import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle, type SharedValue } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { colors, type ColorToken } from "@/design-system/theme/tokens";

interface StatusBarGroundProps {
  color?: ColorToken;
  /** At the head of the page. It may stand behind the clock: the ground is there from where it has left. */
  picture?: { height: number; scrollY: SharedValue<number> };
}

/** Drawn over a page without a fixed header: what scrolls goes behind it, and not under the clock and the battery. */
export function StatusBarGround({ color = "pureCloud", picture }: StatusBarGroundProps) {
  const { top } = useSafeAreaInsets();
  const presence = useAnimatedStyle(() => {
    const isShown = !picture || picture.scrollY.get() >= picture.height - top;
    return { opacity: isShown ? 1 : 0 };
  });
  return (
    <Animated.View
      testID="status-bar-ground"
      style={[styles.ground, { height: top, backgroundColor: colors[color] }, presence]}
    />
  );
}

const styles = StyleSheet.create({
  ground: { position: "absolute", top: 0, left: 0, right: 0, pointerEvents: "none" },
});
