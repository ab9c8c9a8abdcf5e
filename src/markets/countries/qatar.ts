import type { Market } from "../market";

export const ar_QA: Market = {
  language: "en",
  country: "QA",
  record: {
    currency: "QAR",
    timeBeforeTomorrow: "15:00",
    searchPage: "qatar/doha",
    location: { coordinates: [25.2854, 51.531], zoom: 8.5 },
  },
  startsWeekOnSunday: true,
};
