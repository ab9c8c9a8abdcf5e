/** The record of each market on which the app runs until the remote configuration brings another. */
import type { CurrencyCode } from "@/constants/currencies";
import { settings, webAddress } from "@/settings";

import type { LocaleRemoteConfig } from "./marketRecord";

type MarketRow = [
  currency: CurrencyCode,
  /** From this time of day on, the default check-in date is tomorrow. */
  timeBeforeTomorrow: string,
  locale: string,
  searchPage: string | undefined,
  coordinates: [latitude: number, longitude: number],
  zoom: number,
];

const MARKETS = {
  se: ["EUR", "15:00", "sk_SV", "sweden/stockholms-lan", [59.334591, 18.06324], 8.5],
  tr: ["EUR", "15:00", "tr", "turkiye/istanbul", [41.0082, 28.9784], 8.5],
  en_US: ["USD", "15:00", "en_US", "united-states/new-york", [40.779897, -73.968565], 8],
  en_SG: ["SGD", "15:00", "en_SG", "singapore/singapore", [1.323068, 103.836684], 8.5],
  ar_AE: ["AED", "14:00", "ae_AE", "united-arab-emirates/abu-dhabi", [24.2981643, 44.9908924], 7],
  en_IE: ["EUR", "13:00", "en_IE", "ireland/county-dublin/dublin", [53.3178803, -6.7926233], 8.5],
  zh_SG: ["SGD", "01:00", "zh_SG", "singapore/singapore", [1.323068, 103.836684], 8.5],
  ar_BH: ["BHD", "14:00", "ar_BH", "bahrain/manama", [24.2981643, 44.9908924], 7],
  de: ["EUR", "12:00", "de_DE", "deutschland/berlin", [50.8795043, 6.5882752], 8.5],
  ar: ["AED", "14:00", "ar", "united-arab-emirates/abu-dhabi", [24.2981643, 44.9908924], 7],
  fr_BE: [
    "EUR",
    "14:00",
    "fr_BE",
    "belgique/region-de-bruxelles-capitale/bruxelles",
    [50.8549751, 4.37539],
    8.5,
  ],
  en_GB: [
    "GBP",
    "13:00",
    "en_GB",
    "united-kingdom/england/greater-london/london",
    [51.5281678, -0.660622],
    8.5,
  ],
  fr_FR: ["EUR", "15:00", "fr_FR", "france/ile-de-france/paris", [48.8769349, 2.3444264], 8.5],
  fr: ["EUR", "15:00", "fr_FR", "france/ile-de-france/paris", [48.8769349, 2.3444264], 8.5],
  es: ["EUR", "14:00", "es_ES", "espana/comunidad-de-madrid/madrid", [40.4381307, -3.9600409], 8.5],
  cz: ["CZK", "14:00", "en_US", undefined, [50.0755, 14.4378], 8.5],
  fr_CA: ["CAD", "14:00", "fr_CA", "canada/ontario/ottawa", [45.5581964, -74.010806], 8.5],
  nl_NL: ["EUR", "14:00", "nl_NL", "nederland/noord-holland/amsterdam", [52.3547746, 4.6181206], 8.5],
  pt_PT: ["EUR", "15:00", "pt_PT", "portugal/lisboa", [38.727826069135524, -9.139260563662114], 8.5],
  FR: ["EUR", "15:00", "fr_FR", "france/ile-de-france/paris", [48.8769349, 2.3444264], 8.5],
  en_CA: ["CAD", "14:00", "en_CA", "canada/ontario/ottawa", [45.5581964, -74.010806], 8.5],
  en_AU: [
    "AUD",
    "13:00",
    "en_AU",
    "australia/australian-capital-territory/canberra",
    [-33.8235406, 151.0174752],
    8.5,
  ],
  ar_QA: ["QAR", "15:00", "ar_QA", "qatar/doha", [25.2854, 51.531], 8.5],
  en_AE: ["AED", "15:00", "en_AE", "united-arab-emirates/abu-dhabi", [24.4539, 54.3773], 8.5],
  pt_BR: ["BRL", "15:00", "pt_BR", "brasil/distrito-federal/brasilia", [-15.7939, -47.8828], 8.5],
  de_AT: ["EUR", "15:00", "de_AT", "osterreich/wien", [48.2082, 16.3738], 8.5],
  zh_HK: ["HKD", "15:00", "zh_HK", "hong-kong/hong-kong", [22.3193, 114.1694], 8.5],
  fr_CH: ["CHF", "15:00", "fr_CH", "suisse/berne", [46.948, 7.4474], 8.5],
  it: ["EUR", "15:00", "it_IT", "italia/lazio/roma", [41.9028, 12.4964], 8.5],
  ko_KR: ["KRW", "15:00", "ko_KR", "south-korea/seoul", [37.5665, 126.978], 8.5],
  en: ["USD", "15:00", "en_US", "united-states/new-york", [40.779897, -73.968565], 8],
} as const satisfies Record<string, MarketRow>;

export type MarketKey = keyof typeof MARKETS;

const INTERNATIONAL_SITE: readonly MarketKey[] = [
  "se",
  "en_US",
  "cz",
  "en",
  "ar_QA",
  "en_AE",
  "pt_BR",
  "de_AT",
  "zh_HK",
  "fr_CH",
  "it",
  "ko_KR",
];
const ASIA: readonly MarketKey[] = ["en_SG", "zh_SG"];
const NORTH_AMERICA: readonly MarketKey[] = ["en_US", "en", "fr_CA", "en_CA"];
const ZELMOR_BY_DEFAULT: readonly MarketKey[] = ["en_SG", "zh_SG", "FR"];
const PROMOTION_CODE: readonly MarketKey[] = ["en_SG", "zh_SG", "de", "en_GB", "fr_FR", "es", "FR"];
const PROMO_CODE_FILTER: readonly MarketKey[] = ["de", "en_GB", "fr_FR", "es", "FR"];
const GIFT_CARD_FILTER: readonly MarketKey[] = PROMOTION_CODE;
const GIFT_CARD_IN_PROFILE: readonly MarketKey[] = ["en_SG", "zh_SG", "de", "en_GB", "fr_FR", "es"];

const SUPPORT_PHONE: Partial<Record<MarketKey, keyof typeof settings.supportPhones>> = {
  tr: "international",
  en_US: "unitedStates",
  en: "unitedStates",
  en_SG: "singapore",
  zh_SG: "singapore",
  en_IE: "international",
  de: "germany",
  fr_BE: "belgium",
  en_GB: "unitedKingdom",
  fr_FR: "france",
  fr: "france",
  FR: "france",
  es: "spain",
  fr_CA: "canada",
  en_CA: "canada",
  nl_NL: "netherlands",
  pt_PT: "portugal",
  en_AU: "australia",
};

const REVIEW_RATES: Partial<Record<MarketKey, string>> = {
  en_GB: "4.5",
  nl_NL: "4.5",
  de: "4.6",
  fr_FR: "4.6",
  fr: "4.6",
  FR: "4.6",
  es: "4.7",
};

const LUMIVALE_CITIES: Partial<Record<MarketKey, string>> = {
  en_SG: "Singapore",
  zh_SG: "Singapore",
  en_GB: "London",
  fr_FR: "Paris",
};

const TRENDING_ENGLISH = ["Best hotel deals", "Lowest local rate"] as const;
const TRENDING_FRENCH = ["Les meilleures offres d’hôtels", "Meilleur prix local"] as const;
const TRENDING_GERMAN = ["Die besten Hotelangebote", "Bester Preis vor Ort"] as const;
const TRENDING_PORTUGUESE = ["As melhores ofertas de hotéis", "Melhor preço local"] as const;

const TRENDING_WORDS: Partial<Record<MarketKey, readonly [title: string, badge: string]>> = {
  tr: ["En iyi otel fırsatları", "En uygun yerel fiyat"],
  de: TRENDING_GERMAN,
  de_AT: TRENDING_GERMAN,
  fr_BE: TRENDING_FRENCH,
  fr_FR: TRENDING_FRENCH,
  fr: TRENDING_FRENCH,
  fr_CA: TRENDING_FRENCH,
  fr_CH: TRENDING_FRENCH,
  FR: TRENDING_FRENCH,
  es: ["Las mejores ofertas de hoteles", "Mejor precio local"],
  nl_NL: ["De beste hoteldeals", "Beste lokale prijs"],
  pt_PT: TRENDING_PORTUGUESE,
  pt_BR: TRENDING_PORTUGUESE,
  it: ["Le migliori offerte di hotel", "Il prezzo locale più basso"],
  zh_SG: ["酒店超值优惠", "本地最低价"],
  zh_HK: ["酒店超值優惠", "本地最低價"],
  ko_KR: ["최고의 호텔 특가", "현지 최저가"],
};

function marketDomain(key: MarketKey): string {
  const site = INTERNATIONAL_SITE.includes(key) ? "www" : MARKETS[key][2].toLowerCase().replace("_", "-");
  return `${site}.${settings.marketDomainSuffix}`;
}

function contactEmail(key: MarketKey): string {
  if (NORTH_AMERICA.includes(key)) return settings.contactEmails.northAmerica;
  if (ASIA.includes(key)) return settings.contactEmails.singapore;
  return key === "en_AU" ? settings.contactEmails.australia : settings.contactEmails.general;
}

function marketRecord(key: MarketKey): LocaleRemoteConfig {
  const [currency, timeBeforeTomorrow, locale, searchPage, coordinates, zoom]: MarketRow = MARKETS[key];
  const isAsia = ASIA.includes(key);
  const domain = marketDomain(key);
  const supportPhone = SUPPORT_PHONE[key];
  const lumivaleCity = LUMIVALE_CITIES[key];
  const [title, badge] = TRENDING_WORDS[key] ?? TRENDING_ENGLISH;
  return {
    contacts: {
      phoneNumber: supportPhone ? settings.supportPhones[supportPhone] : "",
      email: contactEmail(key),
    },
    currency,
    ...legalPages(domain),
    location: { coordinates, zoom },
    searchPage,
    timeBeforeTomorrow,
    defaultOfferTypes: ZELMOR_BY_DEFAULT.includes(key) ? ["zelmor"] : [],
    offerTypes: {
      zelmor: { label: isAsia ? "common.zelmor.name.asia" : "Zelmor" },
      daycation: { label: "Daycation" },
      staycation: { label: isAsia ? "common.staycation.name.asia" : "Staycation" },
    },
    locale,
    reviewRate:
      key === "tr"
        ? undefined
        : isAsia
          ? { siteName: "Google", rate: "4.4" }
          : { siteName: "Trustpilot", rate: REVIEW_RATES[key] ?? "4.3" },
    showPayAtTheHotelFilter: isAsia,
    domain,
    displayPromotionCode: PROMOTION_CODE.includes(key),
    showPromoCodeFilter: key === "cz" ? undefined : PROMO_CODE_FILTER.includes(key),
    showGiftCardFilter: key === "cz" ? undefined : GIFT_CARD_FILTER.includes(key),
    displayGiftCardPurchaseInProfile:
      GIFT_CARD_IN_PROFILE.includes(key) || (key === "FR" ? false : undefined),
    homeTrending: {
      title,
      badge,
      trackingName: "best-deals",
      filters: { superFilterIds: [2] },
      imageUrl: `${settings.staticContentHost}/home/home_best-deal_mobile${isAsia ? "_asia" : ""}.jpg`,
    },
    lumivale:
      lumivaleCity && searchPage ? [{ slug: searchPage, cityName: lumivaleCity, enabled: true }] : undefined,
    amplitude: isAsia ? { sessionReplaySampleRate: 0.01 } : undefined,
  };
}

/** Nothing for a key that is no market. */
export const getBuiltInMarket = (key: string): LocaleRemoteConfig | undefined =>
  Object.hasOwn(MARKETS, key) ? marketRecord(key as MarketKey) : undefined;

export function legalPages(domain: string) {
  return {
    legalMentions: webAddress(domain, "/pages/zelmor/legal?layout=off"),
    termsAndConditions: webAddress(domain, "/pages/zelmor/terms-privacy?layout=off"),
    dataPrivacy: webAddress(domain, "/pages/zelmor/data-privacy?layout=off"),
  };
}

/** By its key of the remote configuration. */
export const getBuiltInRecords = (): Record<string, LocaleRemoteConfig> =>
  Object.fromEntries((Object.keys(MARKETS) as MarketKey[]).map((key) => [key, marketRecord(key)]));
