import type { Market } from "../market";

export const fr_BE: Market = {
  language: "fr",
  country: "BE",
  site: "fr-be",
  phone: "belgium",
  record: {
    currency: "EUR",
    timeBeforeTomorrow: "14:00",
    searchPage: "belgique/region-de-bruxelles-capitale/bruxelles",
    location: { coordinates: [50.8549751, 4.37539], zoom: 8.5 },
  },
  support: { countryName: "Belgique", flag: "be" },
  popularPlaces: [
    { title: "Bruxelles", slug: "belgique/region-de-bruxelles-capitale/bruxelles" },
    { title: "Liège", slug: "belgique/wallonie/liege" },
    { title: "Antwerpen", slug: "belgique/vlaams-gewest/antwerpen" },
    { title: "Namur", slug: "belgique/wallonie/namur" },
    { title: "Mons", slug: "belgique/region-wallonne/hainaut/mons" },
  ],
};
