import { productAnalytics } from "@/platform/product-analytics";
import { useUserStore } from "@/stores/useUserStore";

import { createViewBatch } from "./useViewabilityTracking";

const rows = (...ids: number[]) => ({
  viewableItems: ids.map((id) => ({ item: { id } as never, isViewable: true })),
});

test("a burst of scrolling is one event, ten seconds after the last new card", () => {
  jest.useFakeTimers();
  const track = jest.spyOn(productAnalytics, "track").mockImplementation(() => {});
  const batch = createViewBatch();

  batch.add(rows(1, 2, 3));
  jest.advanceTimersByTime(4000);
  batch.add(rows(3, 4, 5));
  jest.advanceTimersByTime(6000);
  // Nothing new: the ten seconds go on.
  batch.add(rows(1, 2));
  expect(track).not.toHaveBeenCalled();
  useUserStore.getState().setCurrency("GBP");
  jest.advanceTimersByTime(4000);
  expect(track.mock.calls).toEqual([
    ["hotel_card_views", expect.objectContaining({ hotel_ids: [1, 2, 3, 4, 5], view_count: 5 })],
  ]);
  expect(track.mock.calls[0]![1]).toMatchObject({ hotels: [{ id: 1, currency: "GBP" }, {}, {}, {}, {}] });

  batch.add(rows(1));
  batch.flush();
  expect(track).toHaveBeenCalledTimes(2);
  batch.flush();
  jest.advanceTimersByTime(20_000);
  expect(track).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
