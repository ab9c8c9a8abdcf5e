import type { Market } from "../market";

export const en_GB: Market = {
  language: "en",
  country: "GB",
  site: "en-gb",
  phone: "unitedKingdom",
  record: {
    currency: "GBP",
    timeBeforeTomorrow: "13:00",
    searchPage: "united-kingdom/england/greater-london/london",
    location: { coordinates: [51.5281678, -0.660622], zoom: 8.5 },
    reviewRate: { siteName: "Trustpilot", rate: "4.5" },
    displayPromotionCode: true,
    showPromoCodeFilter: true,
    showGiftCardFilter: true,
    displayGiftCardPurchaseInProfile: true,
    lumivale: [{ slug: "united-kingdom/england/greater-london/london", cityName: "London", enabled: true }],
  },
  support: { countryName: "United Kingdom", flag: "gb" },
  lastThematic: "family-room",
  thematicPictures: "gb",
  popularPlaces: [
    { title: "London", slug: "united-kingdom/england/greater-london/london" },
    { title: "Manchester", slug: "united-kingdom/england/greater-manchester/manchester" },
    { title: "Birmingham", slug: "united-kingdom/england/west-midlands/birmingham" },
    { title: "Leeds", slug: "united-kingdom/leeds" },
    { title: "Edinburgh", slug: "united-kingdom/scotland/edinburgh" },
  ],
};
