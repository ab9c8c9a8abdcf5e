import type { Market } from "../market";

const UNITED_STATES = {
  language: "en",
  phone: "unitedStates",
  email: "northAmerica",
} satisfies Partial<Market>;

const RECORD = {
  currency: "USD",
  timeBeforeTomorrow: "15:00",
  searchPage: "united-states/new-york",
  location: { coordinates: [40.779897, -73.968565], zoom: 8 },
} satisfies Market["record"];

export const en_US: Market = {
  ...UNITED_STATES,
  country: "US",
  record: RECORD,
  support: { countryName: "United States", flag: "us" },
  startsWeekOnSunday: true,
  hasAllTaxesTest: true,
  hasFilterWithoutPrepayment: true,
  lastThematic: "family-room",
  thematicPictures: "us",
  popularPlaces: [
    { title: "New York", slug: "united-states/new-york" },
    { title: "Los Angeles", slug: "united-states/california/los-angeles-county/los-angeles" },
    { title: "Miami", slug: "united-states/florida/miami-dade-county/miami" },
    { title: "Chicago", slug: "united-states/illinois/cook-county/chicago" },
    { title: "Fort Lauderdale", slug: "united-states/florida/broward-county/fort-lauderdale" },
  ],
};

/** For every device that no other market fits. */
export const en: Market = { ...UNITED_STATES, record: { ...RECORD, locale: "en_US" } };
