import type { Market } from "../market";

export const de_AT: Market = {
  language: "de",
  country: "AT",
  record: {
    currency: "EUR",
    timeBeforeTomorrow: "15:00",
    searchPage: "osterreich/wien",
    location: { coordinates: [48.2082, 16.3738], zoom: 8.5 },
  },
  support: { countryName: "Österreich", flag: "at", phone: "germany" },
};
