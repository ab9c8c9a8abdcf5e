import type { Market } from "../market";

export const tr: Market = {
  language: "tr",
  country: "TR",
  site: "tr",
  phone: "international",
  record: {
    currency: "EUR",
    timeBeforeTomorrow: "15:00",
    searchPage: "turkiye/istanbul",
    location: { coordinates: [41.0082, 28.9784], zoom: 8.5 },
    reviewRate: undefined,
  },
  support: { countryName: "Türkiye", flag: "tr" },
};
