import type { Market } from "../market";

const CANADA = {
  phone: "canada",
  email: "northAmerica",
  record: {
    currency: "CAD",
    timeBeforeTomorrow: "14:00",
    searchPage: "canada/ontario/ottawa",
    location: { coordinates: [45.5581964, -74.010806], zoom: 8.5 },
  },
  hasFilterWithoutPrepayment: true,
} satisfies Partial<Market>;

export const en_CA: Market = {
  ...CANADA,
  language: "en",
  country: "CA",
  site: "en-ca",
  support: { countryName: "Canada", flag: "ca" },
  lastThematic: "shuttle-accessible",
  popularPlaces: [
    { title: "Toronto", slug: "canada/ontario/toronto-division/toronto" },
    { title: "Montreal", slug: "canada/quebec/montreal" },
    { title: "Vancouver", slug: "canada/british-columbia/metro-vancouver/vancouver" },
    { title: "Mississauga", slug: "canada/ontario/regional-municipality-of-peel/mississauga" },
    { title: "Calgary", slug: "canada/alberta/division-no-6/calgary" },
  ],
};

export const fr_CA: Market = {
  ...CANADA,
  language: "fr",
  site: "fr-ca",
  support: { countryName: "Canada (français)", flag: "ca" },
  popularPlaces: [
    { title: "Toronto", slug: "canada/ontario/toronto-division/toronto" },
    { title: "Montréal", slug: "canada/quebec/montreal" },
    { title: "Vancouver", slug: "canada/british-columbia/metro-vancouver/vancouver" },
    { title: "Mississauga", slug: "canada/ontario/regional-municipality-of-peel/mississauga" },
    { title: "Calgary", slug: "canada/alberta/division-no-6/calgary" },
  ],
};
