import { act, renderHook } from "@testing-library/react";
import { useEffect } from "react";

import { asyncStore } from "@/platform/async-store";

import { addToHistory, type SearchHistoryEntry } from "./searchHistory";
import { useSearchHistory } from "./useSearchHistory";

const place = (place_name: string, placeId?: string, location = "Île-de-France, France") =>
  ({ type: "city", place_name, placeId, location }) as SearchHistoryEntry;
const hotel = (hotelId: number) =>
  ({
    type: "hotel",
    place_name: `Hotel ${hotelId}`,
    hotelId,
    location: { lat: 1, lng: 1 },
    url: "x",
  }) as const;

const names = (history: SearchHistoryEntry[]) => history.map((entry) => entry.place_name);

test.each<[string, SearchHistoryEntry[], SearchHistoryEntry, string[]]>([
  [
    "another place of one region stays",
    [place("Paris", "a")],
    place("Versailles", "b"),
    ["Versailles", "Paris"],
  ],
  ["the same place moves up", [hotel(1), place("Paris", "a")], place("Paris", "a"), ["Paris", "Hotel 1"]],
  ["without a place id the region decides", [place("Paris")], place("Versailles", "b"), ["Versailles"]],
  ["the same hotel moves up", [hotel(1), hotel(2)], hotel(2), ["Hotel 2", "Hotel 1"]],
  [
    "the oldest of four makes room",
    [hotel(1), hotel(2), hotel(3), hotel(4)],
    place("Paris", "a"),
    ["Paris", "Hotel 1", "Hotel 2", "Hotel 3"],
  ],
])("%s", (_, history, entry, expected) => {
  expect(names(addToHistory(history, entry))).toEqual(expected);
});

test("an entry added before the stored list is read joins that list, and is stored after the screen closed", async () => {
  await asyncStore.setItem("search_history", JSON.stringify([place("Paris", "a")]));
  const screen = await act(async () =>
    renderHook(() => {
      const history = useSearchHistory();
      const { addHistoryItem } = history;
      // At once, before any answer of the device's storage.
      // eslint-disable-next-line react-hooks/exhaustive-deps
      useEffect(() => addHistoryItem(hotel(1)), []);
      return history;
    }),
  );
  expect(names(screen.result.current.searchHistory)).toEqual(["Hotel 1", "Paris"]);

  const { addHistoryItem } = screen.result.current;
  screen.unmount();
  await act(async () => addHistoryItem(hotel(2)));
  const stored = JSON.parse((await asyncStore.getItem("search_history"))!);
  expect(names(stored)).toEqual(["Hotel 2", "Hotel 1", "Paris"]);
});
