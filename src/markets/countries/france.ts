import type { Market } from "../market";

const FRANCE = { language: "fr", site: "fr-fr", phone: "france" } satisfies Partial<Market>;

const RECORD = {
  currency: "EUR",
  timeBeforeTomorrow: "15:00",
  searchPage: "france/ile-de-france/paris",
  location: { coordinates: [48.8769349, 2.3444264], zoom: 8.5 },
  reviewRate: { siteName: "Trustpilot", rate: "4.6" },
} satisfies Market["record"];

export const fr_FR: Market = {
  ...FRANCE,
  country: "FR",
  record: {
    ...RECORD,
    displayPromotionCode: true,
    showPromoCodeFilter: true,
    showGiftCardFilter: true,
    displayGiftCardPurchaseInProfile: true,
    lumivale: [{ slug: "france/ile-de-france/paris", cityName: "Paris", enabled: true }],
  },
  support: { countryName: "France", flag: "fr" },
  lastThematic: "family-room",
  thematicPictures: "fr",
  popularPlaces: [
    { title: "Paris", slug: "france/ile-de-france/paris" },
    { title: "Lyon", slug: "france/auvergne-rhone-alpes/rhone/lyon" },
    { title: "Marseille", slug: "france/provence-alpes-cote-d-azur/bouches-du-rhone/marseille" },
    { title: "Bordeaux", slug: "france/nouvelle-aquitaine/gironde/bordeaux" },
    { title: "Toulouse", slug: "france/occitanie/haute-garonne/toulouse" },
  ],
};

/** For French in a country without a market. */
export const fr: Market = { ...FRANCE, record: { ...RECORD, locale: "fr_FR" } };

/** No device comes here: only the debug menu does. */
export const FR: Market = {
  ...FRANCE,
  record: {
    ...RECORD,
    locale: "fr_FR",
    defaultOfferTypes: ["zelmor"],
    displayPromotionCode: true,
    showPromoCodeFilter: true,
    showGiftCardFilter: true,
    displayGiftCardPurchaseInProfile: false,
  },
};
