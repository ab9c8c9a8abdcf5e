import type { GestureResponderEvent } from "react-native";

/** As in browsers. */
const COUNT_FOR_MS = 5000;

/** In points. A finger that goes further scrolls, and tells its end all the same. */
const FURTHEST = 10;

/** The guest's taps on a page. */
export function createTaps() {
  let start = { pageX: 0, pageY: 0 };
  let lastAt = -Infinity;
  return {
    start: ({ nativeEvent }: GestureResponderEvent) => void (start = nativeEvent),
    end({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
      if (Math.hypot(pageX - start.pageX, pageY - start.pageY) <= FURTHEST) lastAt = Date.now();
    },
    areRecent: (): boolean => Date.now() - lastAt < COUNT_FOR_MS,
  };
}
