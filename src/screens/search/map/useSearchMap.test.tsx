import { act, renderHook } from "@testing-library/react";

import { productAnalytics } from "@/platform/product-analytics";

import { useSearchMap } from "./useSearchMap";

const list = { open: jest.fn(), close: jest.fn(), scrollToTop: jest.fn(), isExpanded: () => false };

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

function openMap() {
  const { result } = renderHook(() => useSearchMap(undefined, 128));
  result.current.searchListRef.current = list;
  return {
    do: (run: (view: typeof result.current) => void) => act(() => run(result.current)),
    wait: (time: number) => act(() => jest.advanceTimersByTime(time)),
    see: () => [result.current.viewState, result.current.selected],
  };
}

test("shows a tapped hotel with the list lowered, and lets go of it after its card has faded", () => {
  const track = jest.spyOn(productAnalytics, "track");
  const map = openMap();
  expect(map.see()).toEqual(["list", undefined]);
  map.do((view) => view.onClickMarker(7));
  expect(map.see()).toEqual(["mapList", 7]);
  expect(list.close).toHaveBeenCalledTimes(1);
  expect(track).toHaveBeenCalledWith("search__switch_to_map_view", { mode: "map_interaction" });

  map.do((view) => view.toggleViewMode());
  map.wait(299);
  expect(map.see()).toEqual(["list", 7]);
  map.wait(1);
  expect(map.see()).toEqual(["list", undefined]);
});

test("keeps a hotel that is selected while another fades", () => {
  const map = openMap();
  map.do((view) => view.onClickMarker(7));
  map.do((view) => view.onResetViewState());
  map.wait(200);
  map.do((view) => view.onClickMarker(8));
  map.wait(1000);
  expect(map.see()).toEqual(["mapList", 8]);
});

test("follows the carousel only while it shows", () => {
  const map = openMap();
  map.do((view) => view.onClickMarker(7));
  map.do((view) => view.setSelected(8));
  expect(map.see()).toEqual(["mapList", 8]);
  map.do((view) => view.onResetViewState());
  map.do((view) => view.setSelected(9));
  map.wait(300);
  map.do((view) => view.setSelected(9));
  expect(map.see()).toEqual([undefined, undefined]);
});

test("resets once at a time", () => {
  const map = openMap();
  map.do((view) => view.onResetViewState());
  map.do((view) => view.switchToMapList());
  map.do((view) => view.onResetViewState());
  expect(map.see()).toEqual(["mapList", undefined]);
  map.wait(300);
  map.do((view) => view.onResetViewState());
  expect(map.see()).toEqual([undefined, undefined]);
  expect(list.scrollToTop).toHaveBeenCalledTimes(2);
});
