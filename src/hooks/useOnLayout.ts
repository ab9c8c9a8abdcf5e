import { useRef, useState } from "react";
import type { LayoutChangeEvent, LayoutRectangle } from "react-native";

/**
 * The last layout of the view that gets `onLayout`.
 * @param withoutRedraw a new layout doesn't redraw the screen, which then knows it from its next draw on
 */
export function useOnLayout(
  withoutRedraw = false,
): [LayoutRectangle | undefined, (event: LayoutChangeEvent) => void] {
  // The layout is read while drawing, on purpose.
  "use no memo";
  const latest = useRef<LayoutRectangle>(undefined);
  const [, redraw] = useState<LayoutRectangle>();

  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    latest.current = layout;
    if (!withoutRedraw) redraw(layout);
  };
  // eslint-disable-next-line react-hooks/refs -- see above
  return [latest.current, onLayout];
}
