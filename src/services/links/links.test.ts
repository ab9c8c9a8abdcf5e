import { readdirSync } from "node:fs";
import path from "node:path";

import type { SearchParams } from "@/constants/searchParams";

import { isAppRoute } from "./appRoutes";
import { findLinkTarget, type LinkTarget } from "./findLinkTarget";
import { extractParamsFromPath } from "./linkQuery";
import { toDeeplink } from "./toDeeplink";

const checkinDate = "2031-05-02";
const current: SearchParams = {
  placeId: "u09",
  boundingBox: [2, 49, 1, 48],
  rating: [4],
  checkinDate: "2020-01-01",
};
const reservation = (name: "details" | "review", params: object) => ({
  type: "page",
  href: { pathname: `/reservation/${name}`, params },
});
const search = (params: SearchParams, highlightedHotelId?: number | null) => ({
  type: "search",
  searchParams: { rating: [4], currentPage: 0, checkinDate, ...params },
  ...(highlightedHotelId !== undefined && { highlightedHotelId }),
});

test.each<[string, unknown]>([
  [
    "hotels/paris/hotel-du-lac?checkinDate=2020-01-01",
    {
      type: "hotel",
      href: { pathname: "/hotel/[slug]", params: { slug: "paris/hotel-du-lac", checkinDate } },
    },
  ],
  ["hotels/", { type: "tab", href: "/(tabs)" }],
  ["search/france/paris", search({ placeSlug: "france/paris", placeName: "" })],
  [
    "s/paris?sort=price&checkinDate=2020-01-01",
    search({ placeSlug: "paris", placeName: "", sort: "price" as never }),
  ],
  ["s", search({ placeSlug: "", placeName: "" })],
  ["specials", search({ placeSlug: "", placeName: "" })],
  [
    "s/paris?boundingBox=3&boundingBox=49&boundingBox=2.5&boundingBox=48&rating=5",
    search({ placeSlug: "paris", placeName: "", boundingBox: [3, 49, 2.5, 48], rating: 5 }),
  ],
  ["s/paris?boundingBox=3,49,2,48", search({ placeSlug: "paris", placeName: "" })],
  ["search-highlight?hotelId=12&searchSlug=lyon", search({ placeSlug: "lyon", placeName: "" }, 12)],
  ["search-highlight?hotelId=abc", search({ placeId: "u09", boundingBox: [2, 49, 1, 48] }, null)],
  ["search-highlight?hotelId=0&searchSlug=lyon", search({ placeSlug: "lyon", placeName: "" }, null)],
  ["gift-card", { type: "page", href: { pathname: "/giftcard", params: { from: "deeplink" } } }],
  ["account/favorites", { type: "tab", href: "/(tabs)/favorites" }],
  ["account/bookings", { type: "tab", href: "/(tabs)/reservations" }],
  ["account/bookings-review?reviewUuid=r-1", reservation("review", { reviewUuid: "r-1" })],
  [
    "account/bookings-details?bookingUuid=b-1&autoOpenAddons=true",
    reservation("details", { bookingUuid: "b-1", autoOpenAddons: "true" }),
  ],
  ["account/bookings-details", reservation("details", {})],
  [
    "account/password/new?key=0071",
    { type: "page", href: { pathname: "/profile/resetPassword", params: { key: "0071" } } },
  ],
  ["hotel", undefined],
  ["blog/ten-quiet-hotels", undefined],
])("%s leads to its screen", (link, target) => {
  const found: LinkTarget | undefined = findLinkTarget(toDeeplink(`zelmor://${link}`), {
    searchParams: current,
    checkinDate,
  });
  expect(found).toEqual(target);
});

test.each([
  ["hotels/x", {}],
  [
    "x?a=1&b=true&c=false&d=two+words&e=%C3%A9&f&g=",
    { a: 1, b: true, c: false, d: "two words", e: "é", f: null, g: "" },
  ],
  ["x?id=1&id=2&id=three", { id: [1, 2, "three"] }],
  [
    "x?a=-1.5&b=0071&c=12e4&d=12345678901234567890",
    { a: -1.5, b: "0071", c: "12e4", d: "12345678901234567890" },
  ],
  ["x?a=1?b=2", { a: 1 }],
  ["x?toString=1&a=1&value%4ff&__proto__=2&constructor", { a: 1 }],
  ["x?a=%zz#b=2", { a: "%zz" }],
])("reads the query of %s", (link, params) => {
  expect(extractParamsFromPath(link)).toEqual(params);
});

test.each([
  ["zelmor://account/bookings", "account/bookings"],
  ["https://www.zelmor.example/hotels/x?a=1", "hotels/x"],
  ["https://www.zelmor.example", ""],
  ["zelmor:///hotels/x#offers", "hotels/x"],
  ["HTTP://www.zelmor.example/hotels/x/?a=1", "hotels/x"],
  ["https://www.zelmor.example/fr-FR/hotels/x?a=1", "hotels/x"],
  ["zelmor://en-us/hotels/x", "hotels/x"],
  ["https://www.zelmor.example/en-US?a=1", ""],
  ["https://www.zelmor.example/s/en-us/x", "s/en-us/x"],
])("takes the path of %s", (link, expected) => {
  expect(toDeeplink(link).path).toBe(expected);
});

test("appRoutes.ts lists every route in app/, and no others", () => {
  const folder = path.join(__dirname, "../../../app");
  const files = readdirSync(folder, { recursive: true, encoding: "utf8" })
    .map((file) => file.replaceAll(path.sep, "/"))
    .filter((file) => file.endsWith(".tsx") && !/_layout|\+/.test(file))
    .map((file) => file.replace(/(^|\/)index\.tsx$|\.tsx$/, ""));
  expect(files.length).toBeGreaterThan(30);
  // That one file takes links.
  expect(files.filter((file) => !isAppRoute(file))).toEqual(["search"]);
  expect(["hotels/x", "search", "search/paris", "hotel", "account", "hotel/a/b"].filter(isAppRoute)).toEqual(
    [],
  );
});
