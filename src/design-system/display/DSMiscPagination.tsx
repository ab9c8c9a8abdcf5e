import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

import { useTheme } from "@/design-system/theme/DSThemeProvider";

import { getPaginationShift } from "./paginationShift";

export interface DSMiscPaginationProps {
  /** The number of dots. */
  length: number;
  /** From 0. */
  currentIndex: number;
}

/** Room for what sets the dots off from white linen. */
const SHADOW = 3;
/** Further from the current dot none is in sight. Those keep their size alone, for which phones make no view. */
const REACH = 4;

/** The dots under a photo carousel: a window of four that slides along with the current one. */
export function DSMiscPagination({ length, currentIndex }: DSMiscPaginationProps) {
  const theme = useTheme();
  const shift = useSharedValue(0);
  useEffect(() => {
    shift.set(withTiming(getPaginationShift(length, currentIndex), { duration: 200 }));
    // The dots move with the current one alone.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [currentIndex]);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: -shift.get() }] }));
  return (
    <View style={styles.window}>
      <Animated.View style={[styles.dots, slide]}>
        {Array.from({ length }, (_, index) => {
          const isCurrent = index === currentIndex;
          const backgroundColor = theme.colors[isCurrent ? "shadowBlack" : "pureCloud"];
          return (
            <View
              key={index}
              style={[
                isCurrent ? styles.current : styles.other,
                Math.abs(index - currentIndex) <= REACH && [styles.dot, { backgroundColor }],
              ]}
            />
          );
        })}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { maxWidth: 48 + SHADOW, margin: -SHADOW, padding: SHADOW, paddingRight: 0, overflow: "hidden" },
  dots: { flexDirection: "row", alignItems: "center", gap: 6 },
  dot: { borderRadius: 4, boxShadow: `0 0 ${SHADOW}px rgba(0, 0, 0, 0.4)` },
  current: { width: 8, height: 8 },
  other: { width: 6, height: 6 },
});
