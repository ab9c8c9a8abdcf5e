import type { Market } from "../market";

export const en_IE: Market = {
  language: "en",
  country: "IE",
  site: "en-ie",
  phone: "international",
  record: {
    currency: "EUR",
    timeBeforeTomorrow: "13:00",
    searchPage: "ireland/county-dublin/dublin",
    location: { coordinates: [53.3178803, -6.7926233], zoom: 8.5 },
  },
  support: { countryName: "Ireland", flag: "ie" },
};
