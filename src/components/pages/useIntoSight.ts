import { useEffect, useRef, type RefObject } from "react";
import type { View } from "react-native";

import { usePageScroll } from "./ScrollPage";

/** For the button under the text. */
const SPACE_BELOW = 100;

/** For a text that says why the button under it hasn't led on: both come into sight when it appears or changes. */
export function useIntoSight(text: string): RefObject<View | null> {
  const { intoSight } = usePageScroll();
  const view = useRef<View>(null);
  useEffect(() => intoSight(view.current, SPACE_BELOW), [intoSight, text]);
  return view;
}
