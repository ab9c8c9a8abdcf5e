import type { Market } from "../market";

export const es_ES: Market = {
  recordKey: "es",
  language: "es",
  country: "ES",
  site: "es-es",
  phone: "spain",
  record: {
    currency: "EUR",
    timeBeforeTomorrow: "14:00",
    searchPage: "espana/comunidad-de-madrid/madrid",
    location: { coordinates: [40.4381307, -3.9600409], zoom: 8.5 },
    reviewRate: { siteName: "Trustpilot", rate: "4.7" },
    displayPromotionCode: true,
    showPromoCodeFilter: true,
    showGiftCardFilter: true,
    displayGiftCardPurchaseInProfile: true,
  },
  support: { countryName: "España", flag: "es" },
  popularPlaces: [
    { title: "Madrid", slug: "espana/comunidad-de-madrid/madrid" },
    { title: "Barcelona", slug: "espana/catalunya/barcelona" },
    { title: "Sevilla", slug: "espana/andalucia/sevilla" },
    { title: "Málaga", slug: "espana/andalucia/malaga" },
    { title: "Valencia", slug: "espana/comunidad-valenciana/valencia" },
  ],
};
