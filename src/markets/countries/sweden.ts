import type { Market } from "../market";

export const se: Market = {
  language: "en",
  country: "SE",
  record: {
    currency: "EUR",
    timeBeforeTomorrow: "15:00",
    searchPage: "sweden/stockholms-lan",
    location: { coordinates: [59.334591, 18.06324], zoom: 8.5 },
    locale: "sk_SV",
  },
};
