/** The themes of the home page, by market. */
import { settings } from "@/settings";

/** By the `locale` of the market record. */
const PICTURE_MARKETS: Readonly<Partial<Record<string, string>>> = {
  fr_FR: "fr",
  en_US: "us",
  en_SG: "sg",
  en_GB: "gb",
};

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

const FAMILY_ROOM = {
  name: "family-room",
  superFilterId: 14,
  picture: "family-room",
  markets: ["fr", "us"],
  otherPicture: "family-room-fr",
} as const;

const TRAVELERS = {
  name: "most-booked-by-travelers",
  superFilterId: 11,
  picture: "most-booked-by-travelers",
  markets: ["sg", "gb"],
  otherPicture: "most-booked-by-travelers-gb",
} as const;

const SHUTTLE = {
  name: "shuttle-accessible",
  superFilterId: 12,
  picture: "shuttle-access",
  markets: [],
  otherPicture: "shuttle-access",
} as const;

export type HomeThematic = (typeof COMMON)[number] | typeof FAMILY_ROOM | typeof TRAVELERS | typeof SHUTTLE;

const WITH_FAMILY_ROOM = [...COMMON, FAMILY_ROOM];

/** By the `locale` of the market record; the others have none. */
export const HOME_THEMATICS_BY_LOCALE: Readonly<Partial<Record<string, readonly HomeThematic[]>>> = {
  en_US: WITH_FAMILY_ROOM,
  fr_FR: WITH_FAMILY_ROOM,
  it_IT: WITH_FAMILY_ROOM,
  zh_HK: WITH_FAMILY_ROOM,
  en_HK: WITH_FAMILY_ROOM,
  en_SG: WITH_FAMILY_ROOM,
  en_GB: WITH_FAMILY_ROOM,
  en_AU: [...COMMON, TRAVELERS],
  en_CA: [...COMMON, SHUTTLE],
};

export function getThematicImageUrl(thematic: ThematicPicture, marketLocale: string): string {
  const { picture, markets, otherPicture } = thematic;
  const market = PICTURE_MARKETS[marketLocale];
  const hasOwn = market !== undefined && (!markets || markets.includes(market));
  const file = hasOwn ? `${picture}-${market}` : otherPicture;
  return `${settings.staticContentHost}/superfilters/superfilter-${file}_app.jpg`;
}
