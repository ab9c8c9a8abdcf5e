import type { SearchParams } from "@/constants/searchParams";
import { changeSearch } from "@/services/search/changeSearch";
import { useActionSearchTagStore } from "@/stores/useActionSearchTagStore";
import { useSearchParamStore } from "@/stores/useSearchParamStore";
import { useSearchPlaceSlugStore } from "@/stores/useSearchPlaceSlugStore";

import { searchArea } from "./areaSearch";
import { getFirstSearch, withFirstSearch } from "./firstSearch";
import { toSearchRequest } from "./searchRequest";

const PARIS = "france/ile-de-france/paris";
const TODAY = "2026-03-10";
const TOMORROW = "2026-03-11";
const here = { latitude: 48.85, longitude: 2.35 };

describe("the first search", () => {
  const market = getFirstSearch({ defaultCheckinDate: TOMORROW, searchPage: PARIS });
  const around = getFirstSearch({ defaultCheckinDate: TOMORROW, position: here, searchPage: PARIS });

  test.each<[string, SearchParams, typeof market, SearchParams | undefined]>([
    ["the market's city", {}, market, { checkinDate: TOMORROW, placeSlug: PARIS, currentPage: 1 }],
    ["around the guest", {}, around, { checkinDate: TOMORROW, centroid: [48.85, 2.35], currentPage: 1 }],
    ["a search set up elsewhere", { checkinDate: TODAY }, market, undefined],
    [
      "a place set up elsewhere",
      { centroid: [1, 2], currentPage: 0 },
      market,
      { centroid: [1, 2], currentPage: 0, checkinDate: TOMORROW },
    ],
    [
      "a day that has passed",
      { placeId: "u09", checkinDate: "2026-03-09", userCurrentTime: "18:00", currentPage: 0, rating: [4] },
      market,
      { placeId: "u09", checkinDate: TOMORROW, currentPage: 0, rating: [4] },
    ],
    ["a market without a cut-off", {}, getFirstSearch({ searchPage: PARIS }), undefined],
  ])("%s", (_case, params, first, expected) => {
    expect(withFirstSearch(params, first, TODAY)).toEqual(expected);
  });
});

describe("the search request", () => {
  const sortMethods = {
    sortMethodPlaceSlug: [{ place: PARIS, sort: "of-paris", sortMethodVersion: "aaaaaaaaa" }],
    sortMethodPlaceId: [
      { place: "u09", sort: "of-place", sortMethodVersion: "bbbbbbbbb" },
      { place: "odd", sortMethodVersion: 123456789 as unknown as string },
    ],
    sortMethodDynamic: { sort: "dynamic", sortMethodVersion: "ccccccccc" },
  };
  const requestOf = (searchParams: SearchParams) =>
    toSearchRequest({
      searchParams,
      position: here,
      sortMethods,
      now: new Date("2026-03-10T14:05:00"),
      isLumivaleFilterEnabled: true,
      isWithoutOnlinePaymentFilterEnabled: false,
    });

  test.each<[string, SearchParams, ReturnType<typeof requestOf>]>([
    [
      "a search page: its own order, no position",
      { placeSlug: PARIS },
      { sort: "of-paris", sortMethodVersion: "aaaaaaa", userLocation: undefined },
    ],
    [
      "a place: its own order, and the position",
      { placeId: "u09" },
      { sort: "of-place", sortMethodVersion: "bbbbbbb", userLocation: [2.35, 48.85] },
    ],
    ["a version kept as a number", { placeId: "odd" }, { sortMethodVersion: "1234567" }],
    ["a page never searched", { placeSlug: "spain" }, { sort: undefined, sortMethodVersion: undefined }],
    ["around a point", { centroid: [48, 2] }, { sort: "dynamic", sortMethodVersion: "ccccccc" }],
    [
      "an order that the guest chose",
      { placeSlug: PARIS, sort: "priceAsc" },
      { sort: "priceAsc", sortMethodVersion: "ccccccc" },
    ],
    [
      "an area, in an order that the guest chose later",
      { placeSlug: PARIS, boundingBox: [2.4, 49, 2.2, 48], sort: "distanceAsc" },
      { placeSlug: undefined, userLocation: [2.35, 48.85] },
    ],
    ["today", { checkinDate: TODAY, userCurrentTime: "09:00" }, { userCurrentTime: "14:05" }],
    ["another day", { checkinDate: TOMORROW, userCurrentTime: "09:00" }, { userCurrentTime: undefined }],
    [
      "filters beside the record override it",
      { lumivaleOffer: false, withoutOnlinePayment: true, features: "x" },
      { lumivaleOffer: true, withoutOnlinePayment: false, features: undefined, page: 1, maxResult: 30 },
    ],
  ])("%s", (_case, params, expected) => {
    expect(requestOf(params)).toMatchObject(expected);
  });
});

test("an area search leaves out what header and sheet cover, and says how the guest got there", () => {
  useSearchPlaceSlugStore.getState().updateSearchPlaceSlug(PARIS);
  useSearchParamStore.setState({ searchParams: { placeId: "u09", placeName: "Opéra", checkinDate: TODAY } });
  useActionSearchTagStore.getState().clearAction();

  searchArea([
    [2.4, 49],
    [2.2, 48],
  ]);
  const { searchParams } = useSearchParamStore.getState();
  expect(searchParams).toEqual({
    boundingBox: [2.4, 48.8, 2.2, 48.15],
    placeSlug: PARIS,
    checkinDate: TODAY,
    currentPage: 0,
  });
  expect(useActionSearchTagStore.getState().action).toBeUndefined();

  changeSearch(undefined, { type: "updateParams", name: "sort", value: "priceAsc" });
  searchArea([
    [2.35, 48.8],
    [2.25, 48.4],
  ]);
  expect(useActionSearchTagStore.getState().action).toBe("zoom_in");
  expect(useSearchParamStore.getState().searchParams.placeSlug).toBeUndefined();
});
