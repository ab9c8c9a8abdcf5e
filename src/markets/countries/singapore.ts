import type { Market } from "../market";

const RECORD = {
  currency: "SGD",
  timeBeforeTomorrow: "15:00",
  searchPage: "singapore/singapore",
  location: { coordinates: [1.323068, 103.836684], zoom: 8.5 },
  defaultOfferTypes: ["zelmor"],
  offerTypes: {
    zelmor: { label: "common.zelmor.name.asia" },
    daycation: { label: "Daycation" },
    staycation: { label: "common.staycation.name.asia" },
  },
  reviewRate: { siteName: "Google", rate: "4.4" },
  showPayAtTheHotelFilter: true,
  displayPromotionCode: true,
  showGiftCardFilter: true,
  displayGiftCardPurchaseInProfile: true,
  lumivale: [{ slug: "singapore/singapore", cityName: "Singapore", enabled: true }],
  amplitude: { sessionReplaySampleRate: 0.01 },
} satisfies Market["record"];

const SINGAPORE = {
  phone: "singapore",
  email: "singapore",
  trendingPicture: "home_best-deal_mobile_asia",
  startsWeekOnSunday: true,
  asksWhatStayIncludes: true,
} satisfies Partial<Market>;

export const en_SG: Market = {
  ...SINGAPORE,
  language: "en",
  country: "SG",
  site: "en-sg",
  record: RECORD,
  support: { countryName: "Singapore", flag: "sg" },
  lastThematic: "family-room",
  thematicPictures: "sg",
  popularPlaces: [
    { title: "Singapore", slug: "singapore/singapore" },
    { title: "Outram", slug: "singapore/singapore/outram" },
    { title: "Rochor", slug: "singapore/singapore/rochor" },
    { title: "Changi", slug: "singapore/singapore/changi" },
    { title: "Little India", slug: "singapore/singapore/little-india" },
  ],
};

export const zh_SG: Market = {
  ...SINGAPORE,
  language: "zh-SG",
  site: "zh-sg",
  record: { ...RECORD, timeBeforeTomorrow: "01:00" },
  support: { countryName: "新加坡", flag: "sg" },
  popularPlaces: [
    { title: "新加坡", slug: "singapore/singapore" },
    { title: "欧南", slug: "singapore/singapore/outram" },
    { title: "梧槽", slug: "singapore/singapore/rochor" },
    { title: "樟宜", slug: "singapore/singapore/changi" },
    { title: "小印度", slug: "singapore/singapore/little-india" },
  ],
};
