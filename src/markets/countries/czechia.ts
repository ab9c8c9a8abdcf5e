import type { Market } from "../market";

export const cz: Market = {
  language: "en",
  country: "CZ",
  record: {
    currency: "CZK",
    timeBeforeTomorrow: "14:00",
    location: { coordinates: [50.0755, 14.4378], zoom: 8.5 },
    locale: "en_US",
    showPromoCodeFilter: undefined,
    showGiftCardFilter: undefined,
  },
};
