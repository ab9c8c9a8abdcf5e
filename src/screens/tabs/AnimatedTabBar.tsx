import { BottomTabBar, type BottomTabBarProps } from "expo-router/js-tabs";
import { StyleSheet } from "react-native";
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { bottomSheetIndex } from "@/screens/search/list/sheetPlace";

import { totalTabBarHeight } from "./tabBarHeight";
import type { TabRoute } from "./tabList";

interface AnimatedTabBarProps extends BottomTabBarProps {
  /** The tab with the map search: there the bar gives way while the sheet of results is lowered. */
  animatedRouteName: TabRoute;
}

export function AnimatedTabBar({ animatedRouteName, ...bar }: AnimatedTabBarProps) {
  const height = totalTabBarHeight(useSafeAreaInsets().bottom);
  const followsSheet = bar.state.routes[bar.state.index]?.name === animatedRouteName;

  const slide = useAnimatedStyle(() => ({
    transform: [
      {
        translateY: followsSheet
          ? interpolate(bottomSheetIndex.get(), [0, 1], [height, 0], Extrapolation.CLAMP)
          : 0,
      },
    ],
  }));

  return (
    <Animated.View style={[styles.place, slide]}>
      <BottomTabBar {...bar} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: "absolute", left: 0, right: 0, bottom: 0, backgroundColor: "#FFFFFF" },
});
