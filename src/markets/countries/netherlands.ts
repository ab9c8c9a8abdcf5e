import type { Market } from "../market";

export const nl_NL: Market = {
  language: "nl",
  country: "NL",
  site: "nl-nl",
  phone: "netherlands",
  record: {
    currency: "EUR",
    timeBeforeTomorrow: "14:00",
    searchPage: "nederland/noord-holland/amsterdam",
    location: { coordinates: [52.3547746, 4.6181206], zoom: 8.5 },
    reviewRate: { siteName: "Trustpilot", rate: "4.5" },
  },
  support: { countryName: "Nederland", flag: "nl" },
  popularPlaces: [
    { title: "Amsterdam", slug: "nederland/noord-holland/amsterdam" },
    { title: "Rotterdam", slug: "nederland/zuid-holland/rotterdam" },
    { title: "Den Haag", slug: "nederland/zuid-holland/den-haag" },
    { title: "Utrecht", slug: "nederland/utrecht/utrecht" },
    { title: "Breda", slug: "nederland/noord-brabant/breda" },
  ],
};
