import type { ListHotelsOutput } from "@/api/schemas/search";
import type { MapPOI } from "@/stores/useMapPOI";

import { getLocationActions } from "./afterAnswer";
import { getSearchOutcome, mergePages } from "./searchOutcome";
import { getNewFilters } from "./trackedFilters";
import { decideView, type ViewInputs, type ViewStep } from "./viewDecision";

const failure = (status?: number) =>
  Object.assign(new Error("failed"), { isAxiosError: true, response: status && { status } });
const data = { pages: [] };

test.each([
  ["running for the first time", { data: undefined, isPlaceholderData: false, error: null }, undefined],
  [
    "running or cancelled, over the results before",
    { data, isPlaceholderData: true, error: null },
    undefined,
  ],
  ["answered", { data, isPlaceholderData: false, error: null }, "answered"],
  [
    "a further page or a refresh that failed",
    { data, isPlaceholderData: false, error: failure(503) },
    "answered",
  ],
  ["503", { data: undefined, isPlaceholderData: false, error: failure(503) }, "failed"],
  ["500", { data: undefined, isPlaceholderData: false, error: failure(500) }, "failed"],
  ["no network", { data: undefined, isPlaceholderData: false, error: failure() }, "failed"],
  [
    "an answer that can't be read",
    { data: undefined, isPlaceholderData: false, error: new TypeError() },
    "failed",
  ],
  ["refused", { data: undefined, isPlaceholderData: false, error: failure(404) }, "refused"],
] as const)("a search that is %s", (_case, query, expected) => {
  expect(getSearchOutcome(query as unknown as Parameters<typeof getSearchOutcome>[0])).toBe(expected);
});

test("hotels without a list of slots leave the results, and each hotel shows once", () => {
  const hotel = (id: number, offerAvailabilities: unknown = { timeslots: [] }) => ({
    id,
    offerAvailabilities,
  });
  const pages = [
    { sortMethod: "first", hotels: [hotel(1), hotel(2, { timeslots: null }), hotel(3, null)] },
    { sortMethod: "second" },
    { hotels: [hotel(3, null), hotel(4)] },
  ] as unknown as ListHotelsOutput[];
  const merged = mergePages(pages);
  expect(merged?.sortMethod).toBe("first");
  expect(merged?.hotels?.map(({ id }) => id)).toEqual([1, 3, 4]);
  expect(mergePages([])).toBeUndefined();
});

describe("the view after an answer", () => {
  const isHandled = { isHandled: true };
  const isFirst = { isHandled: false };
  const toMap: ViewStep[] = ["showMapAndLowerList", "trackSwitchToMap", "scrollToTop"];
  const kept: ViewStep[] = ["showMap", "scrollToTopNextFrame"];
  const read = { isListExpanded: true, action: "apply_filters" } as const;

  test.each<[string, Partial<ViewInputs>, ViewStep[]]>([
    ["the first results stay in the list", { memory: isFirst, viewState: "list" }, []],
    [
      "the first results around the guest show on the map",
      { memory: isFirst, viewState: "mapList" },
      ["showMap", "trackSwitchToMap", "scrollToTop"],
    ],
    [
      "a first search around the guest that finds nothing says so in the list",
      { memory: isFirst, viewState: "mapList", hasHotels: false },
      ["raiseList", "scrollToTop"],
    ],
    ["new results lower the list", { viewState: "list" }, toMap],
    ["after a reset too", { viewState: undefined }, ["showMap", "trackSwitchToMap", "scrollToTop"]],
    [
      "an answer without a list shows in the list",
      { viewState: "mapList", hasHotels: undefined },
      ["raiseList", "scrollToTop"],
    ],
    ["a selection before the search is dropped", { hasSelection: true }, ["resetView"]],
    ["one made meanwhile stays", { hasSelection: true, isSelectionCurrent: true }, []],
    ["a selection that found nothing is dropped", { hasSelection: true, hasHotels: false }, ["resetView"]],
    [
      "a guest who reads the list goes on after a new day",
      { isListExpanded: true, action: "date_change" },
      kept,
    ],
    ["but not after another place", { isListExpanded: true, action: "navigation", viewState: "list" }, toMap],
    ["and after a choice above the list", { isListExpanded: true, action: "top_filter" }, kept],
    ["and after a filter that stands beside the search", { isListExpanded: true }, kept],
    ["a further page changes nothing", { isAnsweredAgain: true, viewState: "list" }, []],
    ["the same hotels anew keep an open card", { isAnsweredAgain: true, hasSelection: true }, []],
    [
      "unless its hotel is gone",
      { isAnsweredAgain: true, hasSelection: true, isSelectionShown: false },
      ["resetView"],
    ],
    [
      "filters applied from their own screen",
      { ...read, isScreenFocused: false, hasSearchChanged: true },
      kept,
    ],
    ["filters applied without a change", { ...read, isScreenFocused: false }, []],
    [
      "results that come while another screen covers the map",
      { isScreenFocused: false, viewState: "list" },
      [],
    ],
    ["they keep the card that is open beneath", { isScreenFocused: false, hasSelection: true }, []],
    [
      "unless they lack its hotel",
      { isScreenFocused: false, hasSelection: true, isSelectionShown: false },
      ["resetView"],
    ],
  ])("%s", (_case, inputs, steps) => {
    const decision = decideView({
      memory: isHandled,
      viewState: "mapList",
      hasHotels: true,
      isScreenFocused: true,
      isListExpanded: false,
      isAnsweredAgain: false,
      hasSearchChanged: false,
      hasSelection: false,
      isSelectionShown: true,
      isSelectionCurrent: false,
      ...inputs,
    });
    expect(decision.steps).toEqual(steps);
  });
});

test("only filters turned on since the last event are new, and 0 is a price", () => {
  const before = { rating: [4], duration: 2, checkinTime: " " };
  expect(
    getNewFilters(before, { rating: [5], lower: 0, cashPaymentAccepted: false, checkinTime: "3pm" }),
  ).toEqual(["checkin", "price_min"]);
});

test.each<[MapPOI["type"], number, string[]]>([
  ["address", 0.005, ["hasSearchedNearLocationUnder1km"]],
  ["address", 0.2, []],
  ["subway", 0.2, ["hasSearchedNearLocationUnder1km"]],
  ["airport", 1.5, ["hasSearchedFarLocationOver100km"]],
  ["trainstation", 0.2, []],
])("a search around a %s, %f degrees north of the guest", (type, degrees, expected) => {
  const poi: MapPOI = { name: "", centroid: [2, 48], type };
  expect(getLocationActions({ lat: 48 + degrees, lng: 2 }, { latitude: 48, longitude: 2 }, poi)).toEqual(
    expected,
  );
});
