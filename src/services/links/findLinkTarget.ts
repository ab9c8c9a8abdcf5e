/** Where an incoming link leads: the brand's web paths, and what the app shows for them. */
import type { Href } from "expo-router";

import type { SearchParams } from "@/constants/searchParams";
import { searchParamsReducer } from "@/services/search/searchParamsReducer";
import { isBoundingBox } from "@/services/search/searchRequest";
import type { Deeplink } from "@/stores/useDeeplinkStore";

export type LinkTarget =
  | { type: "hotel" | "page" | "tab"; href: Href }
  | {
      type: "search";
      searchParams: SearchParams;
      /** The hotel to show first, or null for none; absent: as it was. */
      highlightedHotelId?: number | null;
    };

interface LinkContext {
  /** The search as it stands, whose filters a link keeps. */
  searchParams: SearchParams;
  /** The market's default day; a link's own day may be long past. */
  checkinDate?: string;
}

type Link = Pick<Deeplink, "path" | "params">;
type Rule = [prefix: string, toTarget: (link: Link, context: LinkContext) => LinkTarget];

/** The first that fits counts. */
const RULES: Rule[] = [
  ["search-highlight", toHighlightedSearch],
  [
    "hotels",
    ({ path }, { checkinDate }) => {
      const slug = afterFirstSlash(path);
      if (!slug) return { type: "tab", href: "/(tabs)" };
      return { type: "hotel", href: { pathname: "/hotel/[slug]", params: { slug, checkinDate } } };
    },
  ],
  // "search/…" and its short form "s/…".
  ["s", toPlaceSearch],
  ["gift-card", () => ({ type: "page", href: { pathname: "/giftcard", params: { from: "deeplink" } } })],
  ["account/favorites", () => ({ type: "tab", href: "/(tabs)/favorites" })],
  [
    "account/bookings-review",
    ({ params }) => ({
      type: "page",
      href: { pathname: "/reservation/review", params: pick(params, ["reviewUuid"]) },
    }),
  ],
  [
    "account/bookings-details",
    ({ params }) => ({
      type: "page",
      href: { pathname: "/reservation/details", params: pick(params, ["bookingUuid", "autoOpenAddons"]) },
    }),
  ],
  ["account/bookings", () => ({ type: "tab", href: "/(tabs)/reservations" })],
  [
    "account/password/new",
    ({ params }) => ({
      type: "page",
      href: { pathname: "/profile/resetPassword", params: pick(params, ["key"]) },
    }),
  ],
];

const findRule = ({ path }: Pick<Link, "path">) => RULES.find(([prefix]) => path.startsWith(prefix));

export const hasLinkRule = (link: Pick<Link, "path">): boolean => findRule(link) !== undefined;

/** The searches on the brand's web site: the paths that phones hand to the app (`LINK_PATHS` in `app.config.ts`). */
const SEARCH_PAGE = /^(s(\/|$)|search)/;

/** The rules count for a page of the web site as well, but not every path there that begins with "s" is a search. */
export const hasWebPageRule = ({ path }: Pick<Link, "path">): boolean =>
  hasLinkRule({ path }) && (!path.startsWith("s") || SEARCH_PAGE.test(path));

export function findLinkTarget(link: Link, context: LinkContext): LinkTarget | undefined {
  return findRule(link)?.[1](link, context);
}

function toHighlightedSearch({ params }: Link, { searchParams, checkinDate }: LinkContext): LinkTarget {
  const { searchSlug } = params;
  const hotelId = Number(params.hotelId);
  const placed =
    typeof searchSlug === "string" && searchSlug !== ""
      ? searchParamsReducer(searchParams, { type: "updateParams", name: "placeSlug", value: searchSlug })
      : searchParams;
  return {
    type: "search",
    searchParams: searchParamsReducer(placed, {
      type: "updateParams",
      name: "checkinDate",
      value: checkinDate,
    }),
    highlightedHotelId: Number.isInteger(hotelId) && hotelId > 0 ? hotelId : null,
  };
}

/** The link's fields are those of the search; a map area that isn't one would reach the map as it is. */
function toPlaceSearch({ path, params }: Link, { searchParams, checkinDate }: LinkContext): LinkTarget {
  const { boundingBox, ...fields } = params;
  return {
    type: "search",
    searchParams: {
      ...searchParamsReducer(searchParams, {
        type: "updateParams",
        name: "placeSlug",
        value: afterFirstSlash(path),
      }),
      ...fields,
      ...(isBoundingBox(boundingBox) && { boundingBox }),
      checkinDate,
    },
  };
}

/** A slug may have several segments. */
function afterFirstSlash(path: string): string {
  return path.split("/").slice(1).join("/");
}

/** What a screen reads of a link, as texts. */
function pick(params: Link["params"], names: string[]): Record<string, string> {
  return Object.fromEntries(
    names
      .filter((name) => ["string", "number", "boolean"].includes(typeof params[name]))
      .map((name) => [name, String(params[name])]),
  );
}
