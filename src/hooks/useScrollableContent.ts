import { useRef, useState } from "react";
import type { LayoutChangeEvent } from "react-native";

/** Whether a scroll view has more to show than fits; it takes both handlers. */
export function useScrollableContent({ isHorizontal = false } = {}) {
  const lengths = useRef({ view: 0, content: 0 });
  const [isScrollable, setIsScrollable] = useState(false);

  function compare() {
    const { view, content } = lengths.current;
    // Devices round the two differently.
    setIsScrollable(view > 0 && content > view + 1);
  }

  return {
    onScrollViewLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      lengths.current.view = isHorizontal ? layout.width : layout.height;
      compare();
    },
    onScrollViewContentSizeChange(width: number, height: number) {
      lengths.current.content = isHorizontal ? width : height;
      compare();
    },
    isScrollable,
  };
}
