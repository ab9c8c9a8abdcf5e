import type { Market } from "../market";

export const de_DE: Market = {
  recordKey: "de",
  language: "de",
  country: "DE",
  site: "de-de",
  phone: "germany",
  record: {
    currency: "EUR",
    timeBeforeTomorrow: "12:00",
    searchPage: "deutschland/berlin",
    location: { coordinates: [50.8795043, 6.5882752], zoom: 8.5 },
    reviewRate: { siteName: "Trustpilot", rate: "4.6" },
    displayPromotionCode: true,
    showPromoCodeFilter: true,
    showGiftCardFilter: true,
    displayGiftCardPurchaseInProfile: true,
  },
  support: { countryName: "Deutschland", flag: "de" },
  popularPlaces: [
    { title: "Berlin", slug: "deutschland/berlin" },
    { title: "Frankfurt am Main", slug: "deutschland/hessen/darmstadt/frankfurt-am-main" },
    { title: "München", slug: "deutschland/bayern/oberbayern/munchen" },
    { title: "Köln", slug: "deutschland/nordrhein-westfalen/koeln" },
    { title: "Hamburg", slug: "deutschland/hamburg/hamburg" },
  ],
};
