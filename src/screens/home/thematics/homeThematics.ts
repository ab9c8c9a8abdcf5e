/** The themes of the home page, by market. */
import type { MessageId } from "@/i18n/messages/en";
import { settings } from "@/settings";

type PictureMarket = "fr" | "us" | "sg" | "gb";

export interface HomeThematic {
  superFilterId: number;
  /** What events call it. */
  trackingName: string;
  label: MessageId;
  picture: {
    name: string;
    /** These have one of their own. */
    markets: readonly PictureMarket[];
    /** What all others get. */
    default: string;
  };
}

const EVERY_PICTURE: readonly PictureMarket[] = ["fr", "us", "sg", "gb"];

const COMMON: readonly HomeThematic[] = [
  {
    superFilterId: 3,
    trackingName: "romance-and-celebration",
    label: "top-filters.romance-and-celebration",
    picture: { name: "romance-and-celebration", markets: EVERY_PICTURE, default: "most-booked" },
  },
  {
    superFilterId: 1,
    trackingName: "best-rated",
    label: "top-filters.best-rated",
    picture: { name: "best-rated", markets: EVERY_PICTURE, default: "best-rated" },
  },
  {
    superFilterId: 9,
    trackingName: "best-pools",
    label: "top-filters.best-pools",
    picture: { name: "best-pool", markets: EVERY_PICTURE, default: "best-pool-fr" },
  },
  {
    superFilterId: 2,
    trackingName: "best-deals",
    label: "top-filters.best-deals",
    picture: { name: "best-deals", markets: EVERY_PICTURE, default: "best-deals" },
  },
  {
    superFilterId: 7,
    trackingName: "4-5-star",
    label: "top-filters.4-5-star",
    picture: { name: "4-5-star", markets: EVERY_PICTURE, default: "best-relax" },
  },
];

const WITH_FAMILY_ROOM: readonly HomeThematic[] = [
  ...COMMON,
  {
    superFilterId: 14,
    trackingName: "family-room",
    label: "top-filters.family-room",
    picture: { name: "family-room", markets: ["fr", "us"], default: "family-room-fr" },
  },
];

const WITH_TRAVELERS: readonly HomeThematic[] = [
  ...COMMON,
  {
    superFilterId: 11,
    trackingName: "most-booked-by-travelers",
    label: "top-filters.most-booked-by-travelers",
    picture: {
      name: "most-booked-by-travelers",
      markets: ["sg", "gb"],
      default: "most-booked-by-travelers-gb",
    },
  },
];

const WITH_SHUTTLE: readonly HomeThematic[] = [
  ...COMMON,
  {
    superFilterId: 12,
    trackingName: "shuttle-accessible",
    label: "top-filters.shuttle-accessible",
    picture: { name: "shuttle-access", markets: [], default: "shuttle-access" },
  },
];

/** By the `locale` of the market record; the others have none. */
export const HOME_THEMATICS_BY_LOCALE: Readonly<Partial<Record<string, readonly HomeThematic[]>>> = {
  en_US: WITH_FAMILY_ROOM,
  fr_FR: WITH_FAMILY_ROOM,
  it_IT: WITH_FAMILY_ROOM,
  zh_HK: WITH_FAMILY_ROOM,
  en_HK: WITH_FAMILY_ROOM,
  en_SG: WITH_FAMILY_ROOM,
  en_GB: WITH_FAMILY_ROOM,
  en_AU: WITH_TRAVELERS,
  en_CA: WITH_SHUTTLE,
};

const PICTURE_MARKETS: Readonly<Partial<Record<string, PictureMarket>>> = {
  fr_FR: "fr",
  en_US: "us",
  en_SG: "sg",
  en_GB: "gb",
};

export function getThematicImageUrl({ picture }: HomeThematic, marketLocale: string): string {
  const market = PICTURE_MARKETS[marketLocale];
  const file = market && picture.markets.includes(market) ? `${picture.name}-${market}` : picture.default;
  return `${settings.staticContentHost}/superfilters/superfilter-${file}_app.jpg`;
}
