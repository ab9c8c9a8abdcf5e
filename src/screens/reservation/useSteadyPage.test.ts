import { act, renderHook } from "@testing-library/react";
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from "react-native";

import { useSteadyPage } from "./useSteadyPage";

const WINDOW = 800;
const HEAD = 600;
const EXTRAS = 240;

/** What phones do with a grown page: the first child in sight from the index on stays where it was. */
function getNewOffset(offset: number, minIndexForVisible: number) {
  const blocks = [
    { end: HEAD, moves: 0 },
    { end: Infinity, moves: EXTRAS },
  ];
  return offset + blocks.slice(minIndexForVisible).find(({ end }) => end > offset)!.moves;
}

test.each([
  ["at the top nothing moves", 0, 0],
  ["while the head fills most of the window, it stays", 150, 150],
  ["once the rest does, that stays", 250, 250 + EXTRAS],
  ["past the head, the rest stays", 650, 650 + EXTRAS],
])("Extras come late: %s", (_, offset, newOffset) => {
  const { result } = renderHook(useSteadyPage);
  const layout = { y: 0, height: HEAD };
  const scroll = { contentOffset: { y: offset }, layoutMeasurement: { height: WINDOW } };
  act(() => {
    result.current.onHeadLayout({ nativeEvent: { layout } } as LayoutChangeEvent);
    result.current.scrolling.onScroll({ nativeEvent: scroll } as NativeSyntheticEvent<NativeScrollEvent>);
  });
  const { minIndexForVisible } = result.current.scrolling.maintainVisibleContentPosition;
  expect(getNewOffset(offset, minIndexForVisible)).toBe(newOffset);
});
