import { useState } from "react";
import { StyleSheet } from "react-native";
import Animated, { useAnimatedReaction, useAnimatedStyle, type SharedValue } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { scheduleOnRN } from "react-native-worklets";

import { testIds } from "@/design-system/testIds";
import { colors } from "@/design-system/theme/tokens";

import {
  doesHeaderTakeTouches,
  getHeaderOpacity,
  STICKY_HEADER_BOTTOM_PADDING,
  STICKY_HEADER_TOP_PADDING,
} from "./heroLayout";
import { PageActions, type PageActionsProps } from "./PageActions";

interface HotelDetailsStickyHeaderProps extends PageActionsProps {
  /** The page's scroll offset. */
  scrollY: SharedValue<number>;
  /** The offset from which the ground is fully there. */
  visibleFrom: number;
}

/** Buttons that stay at the top of the page; a ground comes up behind them as the photo leaves. */
export function HotelDetailsStickyHeader({
  scrollY,
  visibleFrom,
  ...actions
}: HotelDetailsStickyHeaderProps) {
  const { top } = useSafeAreaInsets();
  const [takesTouches, setTakesTouches] = useState(false);
  const fade = useAnimatedStyle(() => ({ opacity: getHeaderOpacity(scrollY.get(), visibleFrom) }));
  useAnimatedReaction(
    () => doesHeaderTakeTouches(scrollY.get(), visibleFrom),
    (next, previous) => {
      if (next !== previous) scheduleOnRN(setTakesTouches, next);
    },
  );
  return (
    <Animated.View
      testID={testIds.hotelView.stickyHeader}
      style={[
        styles.header,
        { paddingTop: top + STICKY_HEADER_TOP_PADDING, pointerEvents: takesTouches ? "auto" : "box-none" },
      ]}
    >
      <Animated.View testID={testIds.hotelView.stickyHeaderBackground} style={[styles.ground, fade]} />
      <PageActions {...actions} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    zIndex: 3,
    paddingHorizontal: 20,
    paddingBottom: STICKY_HEADER_BOTTOM_PADDING,
  },
  ground: {
    ...StyleSheet.absoluteFill,
    backgroundColor: colors.pureCloud,
    // An elevation would lift it over the buttons.
    boxShadow: "0px 2px 8px rgba(0, 0, 0, 0.14)",
    pointerEvents: "none",
  },
});
