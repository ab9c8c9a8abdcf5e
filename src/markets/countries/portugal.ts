import type { Market } from "../market";

export const pt_PT: Market = {
  language: "pt-PT",
  country: "PT",
  site: "pt-pt",
  phone: "portugal",
  record: {
    currency: "EUR",
    timeBeforeTomorrow: "15:00",
    searchPage: "portugal/lisboa",
    location: { coordinates: [38.727826069135524, -9.139260563662114], zoom: 8.5 },
  },
  support: { countryName: "Portugal", flag: "pt" },
};
