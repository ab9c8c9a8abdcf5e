import type { SearchParams } from "@/constants/searchParams";

import { countParams } from "./countParams";
import { getDefaultCheckinDate } from "./defaultCheckinDate";
import { searchParamsReducer, type SearchParamsAction } from "./searchParamsReducer";
import { searchParamsToSearchRequestDTO } from "./searchRequest";

const at = (time: string) => new Date(`2026-05-01T${time}`);

describe("searchParamsReducer", () => {
  const paris = "france/ile-de-france/paris";
  const place: SearchParams = { placeSlug: paris, placeName: "Paris" };
  const box: SearchParams["boundingBox"] = [2.3, 48.9, 2.25, 48.8];
  const update = (name: string, value: unknown, extra?: { placeName: string }) =>
    ({ type: "updateParams", name, value, extra }) as SearchParamsAction;

  test.each<[string, SearchParams, SearchParamsAction, SearchParams, string?]>([
    [
      "today remembers the time",
      { currentPage: 3 },
      update("checkinDate", "2026-05-01"),
      { checkinDate: "2026-05-01", userCurrentTime: "09:05", currentPage: 0 },
    ],
    [
      "another day forgets it",
      { userCurrentTime: "08:00" },
      update("checkinDate", "2026-05-02"),
      { checkinDate: "2026-05-02", currentPage: 0 },
    ],
    [
      "an hour forgets it and keeps the page",
      { userCurrentTime: "08:00", currentPage: 3 },
      update("checkinTime", "9am"),
      { checkinTime: "9am", currentPage: 3 },
    ],
    [
      "a search page without a name",
      { boundingBox: box, placeName: "x", rating: [4] },
      update("placeSlug", paris),
      { placeSlug: paris, placeName: "", rating: [4], currentPage: 0 },
    ],
    [
      "a place replaces the search page",
      place,
      update("placeId", "u09", { placeName: "Louvre" }),
      { placeId: "u09", placeName: "Louvre", currentPage: 0 },
    ],
    ["a map area", place, update("boundingBox", box), { boundingBox: box, currentPage: 0 }],
    [
      "a map area of a search page",
      { centroid: [1, 2], placeName: "x" },
      update("boundingBox", box),
      { boundingBox: box, placeSlug: paris, currentPage: 0 },
      paris,
    ],
    ["a point", place, update("centroid", [48, 2]), { centroid: [48, 2], currentPage: 0 }],
    ["a filter", { ...place, currentPage: 2 }, update("lower", 50), { ...place, lower: 50, currentPage: 0 }],
    [
      "clearing the filters",
      {
        ...place,
        checkinDate: "2026-05-02",
        withoutOnlinePayment: true,
        currentPage: 2,
        sort: "priceAsc",
        lower: 1,
      },
      { type: "clearFilters" },
      { ...place, checkinDate: "2026-05-02", withoutOnlinePayment: true, currentPage: 2 },
    ],
  ])("%s", (...[, before, action, after, placeSlug]) => {
    Object.freeze(before);
    // Strictly: a field made absent is gone, so that two equal searches are the same cache entry.
    expect(searchParamsReducer(before, action, placeSlug, at("09:05"))).toStrictEqual(after);
  });
});

test.each([
  ["15:00", "14:59:59", "2026-05-01"],
  ["15:00", "15:00:30", "2026-05-01"],
  ["15:00", "15:01:00", "2026-05-02"],
  ["", "23:00:00", "2026-05-01"],
  [null, "23:00:00", "2026-05-01"],
  ["2026-05-01", "23:00:00", "2026-05-01"],
  [undefined, "12:00:00", undefined],
])("with the cut-off %j, the default day at %s is %s", (cutOff, time, expected) => {
  expect(getDefaultCheckinDate(cutOff, at(time))).toBe(expected);
});

test.each<[string, SearchParams, object]>([
  ["a map area", { boundingBox: [2.3, 48.9, 2.25, 48.8] }, { boundingBox: "48.9,2.3,48.8,2.25" }],
  [
    "an area at the meridian",
    { boundingBox: [1e-7, 51, -2.5e-7, 50] },
    { boundingBox: "51,0.0000001,50,-0.00000025" },
  ],
  ["an incomplete area", { boundingBox: [2.3, 48.9, 2.25] as never }, {}],
  ["an area of texts from a link", { boundingBox: "2.3,48.9,2.25,48.8" as never }, {}],
  ["an area without an edge", { boundingBox: [NaN, 48.9, 2.25, 48.8] }, {}],
  ["single values", { rating: 4, equipements: "7", addonCategoryIds: 0 }, { stars: [4], equipments: ["7"] }],
  ["an empty list", { rating: [] }, { stars: [] }],
  ["prices typed the wrong way round", { lower: 90, upper: 60 }, { priceRangeMin: 60, priceRangeMax: 90 }],
  [
    "prices from a link, as texts",
    { lower: "90", upper: "100" } as never,
    { priceRangeMin: "90", priceRangeMax: "100" },
  ],
  [
    "renamed and dropped fields",
    {
      lower: 0,
      upper: 90,
      experienceOfferIds: 3,
      lumivaleOfferThematicIds: [9],
      adults_count: 2,
      placeName: "x",
      sort: null,
    },
    { priceRangeMin: 0, priceRangeMax: 90, lumivaleOfferThematicIds: 3, roomAdultsCapacity: 2 },
  ],
])("sends %s", (_case, params, expected) => {
  expect(searchParamsToSearchRequestDTO(params)).toEqual(expected);
});

test("counts active filters", () => {
  expect(
    countParams({
      sort: "priceAsc",
      rating: [],
      lower: 0,
      duration: 3,
      lumivaleOffer: false,
      placeSlug: "x",
    }),
  ).toBe(2);
});
