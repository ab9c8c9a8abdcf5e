import type { Market } from "../market";

export const ko_KR: Market = {
  language: "ko-KR",
  country: "KR",
  record: {
    currency: "KRW",
    timeBeforeTomorrow: "15:00",
    searchPage: "south-korea/seoul",
    location: { coordinates: [37.5665, 126.978], zoom: 8.5 },
  },
};
