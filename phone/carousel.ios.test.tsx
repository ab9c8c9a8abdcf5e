import { act, render, renderHook, screen } from "@testing-library/react-native";
import { createRef } from "react";

import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import { toCarouselItems } from "@/screens/search/carousel/carouselItems";
import { SmallCardTimeslots } from "@/screens/search/carousel/SmallCardTimeslots";
import {
  useCarouselScrolling,
  type SearchMapListHandle,
} from "@/screens/search/carousel/useCarouselScrolling";

const WIDTH = 350;

/** The carousel as the map shows it: a tapped hotel stands first. */
async function show(ids: number[]) {
  const handle = createRef<SearchMapListHandle>();
  const onChange = jest.fn();
  const scrollToOffset = jest.fn();
  const toProps = (hotelIds: number[], selectedHotelId: number | undefined) => ({
    items: toCarouselItems(
      hotelIds.map((id) => ({ id }) as HotelCardDTO),
      { hasPrevPage: false, hasNextPage: false },
    ),
    selectedHotelId,
  });
  const { result, rerender } = await renderHook(
    ({ items, selectedHotelId }: ReturnType<typeof toProps>) => {
      const rest = { hasPrevPage: false, onRequestNextPage: jest.fn(), onRequestPrevPage: jest.fn() };
      const inputs = { ...rest, selectedHotelId, onChange, onSwipe: jest.fn() };
      return useCarouselScrolling(items, WIDTH, inputs, handle);
    },
    { initialProps: toProps(ids, ids[0]) },
  );
  Object.assign(result.current.listRef, { current: { scrollToOffset } });
  return {
    onChange,
    scrollToOffset,
    select: (hotelIds: number[], id: number) => rerender(toProps(hotelIds, id)),
    /** Android cancels the touch as soon as something scrolls under it. */
    touchAndScroll: (moved: "hours" | "cards") =>
      act(async () => {
        result.current.onTouchStart();
        result.current.onTouchCancel();
        if (moved === "cards") result.current.onScrollBeginDrag();
      }),
    tapMarker: () => act(() => handle.current?.scrollToHotel(0)),
    /** A finger moves the cards, lets go, and they glide to their place. */
    swipeTo: (index: number) =>
      act(async () => {
        const { onTouchStart, onScrollBeginDrag, onScroll, onScrollEndDrag, onMomentumScrollEnd } =
          result.current;
        onTouchStart();
        onScrollBeginDrag();
        onScroll({ nativeEvent: { contentOffset: { x: index * WIDTH } } } as never);
        onScrollEndDrag();
        onMomentumScrollEnd();
        await jest.advanceTimersByTimeAsync(400);
      }),
  };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("a hotel swiped to before a marker was tapped can be swiped to again", async () => {
  const carousel = await show([1, 2, 3]);
  await carousel.swipeTo(1);
  await carousel.select([1, 2, 3], 2);
  await carousel.tapMarker();
  await carousel.select([3, 1, 2], 3);

  await carousel.swipeTo(2);
  expect(carousel.onChange.mock.calls).toEqual([[2], [2]]);
});

test("a swipe after a tap on the marker of the hotel in view stays where it ends", async () => {
  const carousel = await show([1, 2, 3]);
  await carousel.tapMarker();
  carousel.scrollToOffset.mockClear();

  await carousel.swipeTo(1);
  await carousel.select([1, 2, 3], 2);
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(carousel.onChange.mock.calls).toEqual([[2]]);
  expect(carousel.scrollToOffset).not.toHaveBeenCalled();
});

test.each([
  ["bring the selected hotel into view after the hours of a card were scrolled", "hours", 1],
  ["leave the cards alone that a finger moves", "cards", 0],
] as const)("the next results %s", async (_, moved, jumps) => {
  const carousel = await show([1, 2, 3]);
  await carousel.touchAndScroll(moved);
  await carousel.select([4, 5, 6, 3], 3);
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(carousel.scrollToOffset).toHaveBeenCalledTimes(jumps);
});

test("the hours of a card leave a swipe to the cards where they all fit", async () => {
  await render(
    <SmallCardTimeslots
      timeslots={[{ startHour: "10:00", endHour: "16:00" }]}
      onPress={jest.fn()}
      onGroundPress={jest.fn()}
    />,
  );
  const row = () => screen.container.queryAll(({ type }) => type === "RCTScrollView")[0]!.props;
  const takesSwipes: boolean[] = [];
  for (const contentWidth of [300, 400]) {
    await act(async () => {
      row().onLayout({ nativeEvent: { layout: { width: 350 } } });
      row().onContentSizeChange(contentWidth, 30);
    });
    takesSwipes.push(row().nestedScrollEnabled);
  }
  expect(takesSwipes).toEqual([false, true]);
});
