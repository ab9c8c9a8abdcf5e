import { renderHook } from "@testing-library/react";

import { appState } from "@/platform/app-state";
import { productAnalytics } from "@/platform/product-analytics";
import { useUserStore } from "@/stores/useUserStore";

import { useViewabilityTracking } from "./useViewabilityTracking";

const rows = (...ids: number[]) => ({
  viewableItems: ids.map((id) => ({ item: { id } as never, isViewable: true })),
});

test("a burst of scrolling is one event, ten seconds after the last new card or when the guest leaves", () => {
  jest.useFakeTimers();
  const track = jest.spyOn(productAnalytics, "track").mockImplementation(() => {});
  const subscribe = jest.spyOn(appState, "subscribe");
  const { result, unmount } = renderHook(useViewabilityTracking);
  const see = (...ids: number[]) => result.current.handleViewableItemsChanged(rows(...ids));

  see(1, 2, 3);
  jest.advanceTimersByTime(4000);
  see(3, 4, 5);
  jest.advanceTimersByTime(6000);
  // Nothing new: the ten seconds go on.
  see(1, 2);
  expect(track).not.toHaveBeenCalled();
  useUserStore.getState().setCurrency("GBP");
  jest.advanceTimersByTime(4000);
  expect(track.mock.calls).toEqual([
    ["hotel_card_views", expect.objectContaining({ hotel_ids: [1, 2, 3, 4, 5], view_count: 5 })],
  ]);
  expect(track.mock.calls[0]![1]).toMatchObject({ hotels: [{ id: 1, currency: "GBP" }, {}, {}, {}, {}] });

  const [reportState] = subscribe.mock.calls[0]!;
  see(1);
  reportState("background");
  expect(track).toHaveBeenCalledTimes(2);
  reportState("background");
  expect(track).toHaveBeenCalledTimes(2);

  see(2);
  unmount();
  expect(track).toHaveBeenCalledTimes(3);
  jest.advanceTimersByTime(20_000);
  expect(track).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});
