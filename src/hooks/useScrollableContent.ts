import { useState } from "react";
import type { LayoutChangeEvent } from "react-native";

/** Whether a scroll view has more to show than fits; it takes both handlers. */
export function useScrollableContent() {
  const [viewHeight, setViewHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  return {
    onScrollViewLayout: (event: LayoutChangeEvent) => setViewHeight(event.nativeEvent.layout.height),
    onScrollViewContentSizeChange: (_width: number, height: number) => setContentHeight(height),
    // Devices round the two differently.
    isScrollable: viewHeight > 0 && contentHeight > viewHeight + 1,
  };
}
