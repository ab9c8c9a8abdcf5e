import { useRef, useState } from "react";
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from "react-native";

/**
 * For a page whose first block grows when something comes late at its end. Where that happens in the upper half of the window,
 * the guest looks at what lies below, and that stays where it is; else the first block does. Phones hold the first child in
 * sight from an index on.
 */
export function useSteadyPage() {
  const headEnd = useRef(Infinity);
  const [isHeadRead, setHeadRead] = useState(true);
  return {
    onHeadLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      headEnd.current = layout.y + layout.height;
    },
    scrolling: {
      scrollEventThrottle: 16,
      onScroll({
        nativeEvent: { contentOffset, layoutMeasurement },
      }: NativeSyntheticEvent<NativeScrollEvent>) {
        setHeadRead(headEnd.current > contentOffset.y + layoutMeasurement.height / 2);
      },
      maintainVisibleContentPosition: { minIndexForVisible: isHeadRead ? 0 : 1 },
    },
  };
}
