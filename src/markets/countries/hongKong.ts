import type { Market } from "../market";

const HONG_KONG = {
  startsWeekOnSunday: true,
  asksWhatStayIncludes: true,
  lastThematic: "family-room",
} satisfies Partial<Market>;

export const zh_HK: Market = {
  ...HONG_KONG,
  language: "zh-HK",
  country: "HK",
  record: {
    currency: "HKD",
    timeBeforeTomorrow: "15:00",
    searchPage: "hong-kong/hong-kong-island",
    location: { coordinates: [22.3193, 114.1694], zoom: 8.5 },
  },
  popularPlaces: [
    { title: "香港島", slug: "hong-kong/hong-kong-island" },
    { title: "九龍", slug: "hong-kong/kowloon" },
    { title: "尖沙咀", slug: "hong-kong/kowloon/tsim-sha-tsui" },
    { title: "旺角", slug: "hong-kong/kowloon/mong-kok" },
    { title: "荃灣", slug: "hong-kong/new-territories/tsuen-wan" },
  ],
};

/** Its record can only come from the remote configuration. */
export const en_HK: Market = {
  ...HONG_KONG,
  language: "en",
  popularPlaces: [
    { title: "Hong Kong Island", slug: "hong-kong/hong-kong-island" },
    { title: "Kowloon", slug: "hong-kong/kowloon" },
    { title: "Tsim Sha Tsui", slug: "hong-kong/kowloon/tsim-sha-tsui" },
    { title: "Mong Kok", slug: "hong-kong/kowloon/mong-kok" },
    { title: "Tsuen Wan", slug: "hong-kong/new-territories/tsuen-wan" },
  ],
};
