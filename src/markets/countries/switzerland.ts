import type { Market } from "../market";

export const fr_CH: Market = {
  language: "fr",
  country: "CH",
  record: {
    currency: "CHF",
    timeBeforeTomorrow: "15:00",
    searchPage: "suisse/bern",
    location: { coordinates: [46.948, 7.4474], zoom: 8.5 },
  },
  support: { countryName: "Suisse", flag: "ch", phone: "france" },
  popularPlaces: [
    { title: "Zürich", slug: "suisse/canton-de-zurich/zurich" },
    { title: "Genève", slug: "suisse/canton-de-geneve/geneve" },
    { title: "Lausanne", slug: "suisse/vaud/lausanne" },
    { title: "Basel", slug: "suisse/basel-stadt/basel" },
    { title: "Bern", slug: "suisse/bern" },
  ],
};

/** For guests of the market above who read German: it has no record. */
export const de_CH: Market = {
  language: "de",
  popularPlaces: [
    { title: "Zürich", slug: "suisse/canton-de-zurich/zurich" },
    { title: "Genf", slug: "suisse/canton-de-geneve/geneve" },
    { title: "Lausanne", slug: "suisse/vaud/lausanne" },
    { title: "Basel", slug: "suisse/basel-stadt/basel" },
    { title: "Bern", slug: "suisse/bern" },
  ],
};
