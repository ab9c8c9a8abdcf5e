import type { Market } from "../market";

export const ar_BH: Market = {
  language: "en",
  country: "BH",
  site: "ar-bh",
  record: {
    currency: "BHD",
    timeBeforeTomorrow: "14:00",
    searchPage: "bahrain/manama",
    location: { coordinates: [24.2981643, 44.9908924], zoom: 7 },
  },
  startsWeekOnSunday: true,
};
