import type { Market } from "../market";

const POPULAR_PLACES: Market["popularPlaces"] = [
  { title: "Dubai", slug: "united-arab-emirates/dubai" },
  { title: "Abu Dhabi", slug: "united-arab-emirates/abu-dhabi" },
  { title: "Al Barsha 1", slug: "united-arab-emirates/dubai/dubai/al-barsha/al-barsha-1" },
  { title: "Sharjah", slug: "united-arab-emirates/sharjah/sharjah" },
  { title: "Deira", slug: "united-arab-emirates/dubai/dubai/deira" },
];

export const en_AE: Market = {
  language: "en",
  country: "AE",
  record: {
    currency: "AED",
    timeBeforeTomorrow: "15:00",
    searchPage: "united-arab-emirates/abu-dhabi",
    location: { coordinates: [24.4539, 54.3773], zoom: 8.5 },
  },
  startsWeekOnSunday: true,
  popularPlaces: POPULAR_PLACES,
};

export const ar_AE: Market = {
  language: "en",
  site: "ae-ae",
  record: {
    currency: "AED",
    timeBeforeTomorrow: "14:00",
    searchPage: "united-arab-emirates/abu-dhabi",
    location: { coordinates: [24.2981643, 44.9908924], zoom: 7 },
    locale: "ae_AE",
  },
  popularPlaces: POPULAR_PLACES,
};

/** For Arabic in a country without a market. */
export const ar: Market = {
  language: "en",
  site: "ar",
  record: {
    currency: "AED",
    timeBeforeTomorrow: "14:00",
    searchPage: "united-arab-emirates/abu-dhabi",
    location: { coordinates: [24.2981643, 44.9908924], zoom: 7 },
  },
};
