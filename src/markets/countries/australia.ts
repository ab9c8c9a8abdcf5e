import type { Market } from "../market";

export const en_AU: Market = {
  language: "en",
  country: "AU",
  site: "en-au",
  phone: "australia",
  email: "australia",
  record: {
    currency: "AUD",
    timeBeforeTomorrow: "13:00",
    searchPage: "australia/australian-capital-territory/canberra",
    location: { coordinates: [-33.8235406, 151.0174752], zoom: 8.5 },
  },
  support: { countryName: "Australia", flag: "au" },
  asksWhatStayIncludes: true,
  lastThematic: "most-booked-by-travelers",
  popularPlaces: [
    { title: "Sydney", slug: "australia/new-south-wales/council-of-the-city-of-sydney/sydney" },
    { title: "Melbourne", slug: "australia/victoria/melbourne-city/melbourne" },
    { title: "Perth", slug: "australia/western-australia/city-of-perth/perth" },
    { title: "Adelaide", slug: "australia/south-australia/adelaide-city-council/adelaide" },
    { title: "Canberra", slug: "australia/australian-capital-territory/canberra" },
  ],
};
