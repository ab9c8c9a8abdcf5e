import type { AutocompletePlace } from "@/api/schemas/places";
import type { SearchHistoryEntry } from "@/services/search/searchHistory";

import {
  fromHistory,
  fromHotelSuggestion,
  fromPopularPlace,
  fromSuggestion,
  withPlace,
  type PlaceChoice,
} from "./placeChoice";
import { shortenAddress, splitAtMatch } from "./rowTexts";

const position = { lat: 48.88, lon: 2.355 };
const suggestion = (type: AutocompletePlace["type"], isPoi?: boolean): AutocompletePlace => ({
  geohash: "u09",
  place_name: "Gare du <b>Nord</b>",
  sluggable_place_name: "Gare du Nord",
  location: "Paris, France",
  type,
  isPoi,
  position,
});

describe("hotels show their distance from", () => {
  const poi = (type: string) => ({ name: "Gare du <b>Nord</b>", centroid: [2.355, 48.88], type });

  test.each<[string, PlaceChoice, unknown, string | undefined]>([
    [
      "a station",
      fromSuggestion(suggestion("trainstation", true)),
      poi("trainstation"),
      "hasSearchedPoiAirportTrainStation",
    ],
    ["an address", fromSuggestion(suggestion("address")), poi("address"), "hasSearchedPoiAddress"],
    [
      "no airport that isn't marked",
      fromSuggestion(suggestion("airport")),
      undefined,
      "hasSearchedPoiAirportTrainStation",
    ],
    ["no city", fromSuggestion(suggestion("city", true)), undefined, undefined],
    ["no popular place", fromPopularPlace({ title: "Paris", slug: "france/paris" }), undefined, undefined],
    [
      "an earlier metro station",
      fromHistory({ type: "subway", place_name: "Gare du <b>Nord</b>", position, placeId: "u09" }),
      poi("subway"),
      "hasSearchedPoiMetro",
    ],
    [
      "no earlier city",
      fromHistory({ type: "city", place_name: "Paris", position, placeId: "u09" }),
      undefined,
      undefined,
    ],
  ])("%s", (_case, choice, expected, scoringAction) => {
    expect(choice.poi).toEqual(expected);
    expect(choice.scoringAction).toBe(scoringAction);
  });
});

test("a choice replaces the place of the search and nothing else", () => {
  const search = {
    boundingBox: [1, 2, 3, 4] as [number, number, number, number],
    rating: [4],
    currentPage: 3,
  };
  const kept = { rating: [4], currentPage: 0 };
  expect(withPlace(search, fromSuggestion(suggestion("city")))).toEqual({
    ...kept,
    placeId: "u09",
    placeName: "Gare du Nord",
  });
  expect(withPlace(search, fromPopularPlace({ title: "Lyon", slug: "france/lyon" }))).toEqual({
    ...kept,
    placeSlug: "france/lyon",
    placeName: "Lyon",
  });
  expect(withPlace(search, { name: "Near me", centroid: [48, 2] })).toEqual({ ...kept, centroid: [48, 2] });
});

test("a hotel is kept under the slug of its web address", () => {
  const hotel = {
    hotelId: 7,
    name: "Hôtel <b>Solv</b>enne",
    place_name: "Hôtel Solvenne",
    address: "1 rue X, Paris, France",
    url: "/hotels/france/paris/hotel-solvenne",
    _geoloc: position,
  };
  expect(fromHotelSuggestion(hotel)).toEqual({
    slug: "france/paris/hotel-solvenne",
    historyEntry: {
      type: "hotel",
      place_name: hotel.name,
      location: { lat: 48.88, lng: 2.355 },
      url: "france/paris/hotel-solvenne",
      hotelId: 7,
    } satisfies SearchHistoryEntry,
  });
});

test.each([
  ["Paris", "par", ["", "Par", "is"]],
  ["Paris", "aris", ["P", "aris", ""]],
  ["Baden-Baden", "baden", ["", "Baden", "-Baden"]],
  ["Paris", "lon", ["Paris", "", ""]],
  ["Paris", "", ["Paris", "", ""]],
])("%s matches %j", (name, typed, parts) => {
  expect(splitAtMatch(name, typed)).toEqual(parts);
});

test.each([
  ["1 rue X, Paris, France", "Paris, France"],
  ["Paris, France", "Paris, France"],
  ["France", "France"],
])("the address %j reads %j", (address, text) => {
  expect(shortenAddress(address)).toBe(text);
});
