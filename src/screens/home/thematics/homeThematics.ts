/** The themes of the home page. */
import type { Market } from "@/markets/market";
import { findMarket } from "@/markets/markets";
import { settings } from "@/settings";

interface ThematicPicture {
  /** Followed by the market, in those that have one of their own: all of the above, unless listed. */
  picture: string;
  markets?: readonly string[];
  /** What the others get. */
  otherPicture: string;
}

/** `name` is what texts and events call a theme. */
const COMMON = [
  {
    name: "romance-and-celebration",
    superFilterId: 3,
    picture: "romance-and-celebration",
    otherPicture: "most-booked",
  },
  { name: "best-rated", superFilterId: 1, picture: "best-rated", otherPicture: "best-rated" },
  { name: "best-pools", superFilterId: 9, picture: "best-pool", otherPicture: "best-pool-fr" },
  { name: "best-deals", superFilterId: 2, picture: "best-deals", otherPicture: "best-deals" },
  { name: "4-5-star", superFilterId: 7, picture: "4-5-star", otherPicture: "best-relax" },
] as const;

/** Each market has one of these as well, or no themes at all. */
const LAST = {
  "family-room": {
    name: "family-room",
    superFilterId: 14,
    picture: "family-room",
    markets: ["fr", "us"],
    otherPicture: "family-room-fr",
  },
  "most-booked-by-travelers": {
    name: "most-booked-by-travelers",
    superFilterId: 11,
    picture: "most-booked-by-travelers",
    markets: ["sg", "gb"],
    otherPicture: "most-booked-by-travelers-gb",
  },
  "shuttle-accessible": {
    name: "shuttle-accessible",
    superFilterId: 12,
    picture: "shuttle-access",
    markets: [],
    otherPicture: "shuttle-access",
  },
} as const satisfies Record<NonNullable<Market["lastThematic"]>, object>;

export type HomeThematic = (typeof COMMON)[number] | (typeof LAST)[keyof typeof LAST];

export function getHomeThematics(marketLocale: string | undefined): readonly HomeThematic[] | undefined {
  const last = findMarket(marketLocale)?.lastThematic;
  return last && [...COMMON, LAST[last]];
}

export function getThematicImageUrl(thematic: ThematicPicture, marketLocale: string): string {
  const { picture, markets, otherPicture } = thematic;
  const market = findMarket(marketLocale)?.thematicPictures;
  const hasOwn = market !== undefined && (!markets || markets.includes(market));
  const file = hasOwn ? `${picture}-${market}` : otherPicture;
  return `${settings.staticContentHost}/superfilters/superfilter-${file}_app.jpg`;
}
