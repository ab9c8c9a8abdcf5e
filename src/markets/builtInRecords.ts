/** The market records on which the app runs until the remote configuration brings others. */
import { settings, webAddress } from "@/settings";

import type { Market } from "./market";
import type { LocaleRemoteConfig } from "./marketRecord";
import { getRecordKey, MARKET_NAMES, MARKETS } from "./markets";
import { TRENDING_WORDS } from "./trendingWords";

const getDomain = (site: string) => `${site}.${settings.marketDomainSuffix}`;

const legalPages = (domain: string) => ({
  legalMentions: webAddress(domain, "/pages/zelmor/legal?layout=off"),
  termsAndConditions: webAddress(domain, "/pages/zelmor/terms-privacy?layout=off"),
  dataPrivacy: webAddress(domain, "/pages/zelmor/data-privacy?layout=off"),
});

/** What a market has whose record says nothing else. */
export const BASE_RECORD: LocaleRemoteConfig = {
  contacts: { phoneNumber: settings.supportPhones.unitedKingdom, email: settings.contactEmails.general },
  currency: "USD",
  ...legalPages(getDomain("en-gb")),
  location: { coordinates: [51.5281678, -0.660622], zoom: 8.5 },
  searchPage: undefined,
  timeBeforeTomorrow: "15:00",
  defaultOfferTypes: [],
  offerTypes: {
    zelmor: { label: "Zelmor" },
    daycation: { label: "Daycation" },
    staycation: { label: "Staycation" },
  },
  locale: "en_US",
  reviewRate: { siteName: "Trustpilot", rate: "4.3" },
};

function makeRecord(name: string, market: Market): LocaleRemoteConfig {
  const { language, site = "www", phone, email = "general" } = market;
  const { trendingPicture = "home_best-deal_mobile", record } = market;
  const domain = getDomain(site);
  const [title, badge] = TRENDING_WORDS[language];
  return {
    ...BASE_RECORD,
    contacts: {
      phoneNumber: phone ? settings.supportPhones[phone] : "",
      email: settings.contactEmails[email],
    },
    ...legalPages(domain),
    locale: name,
    showPayAtTheHotelFilter: false,
    domain,
    displayPromotionCode: false,
    showPromoCodeFilter: false,
    showGiftCardFilter: false,
    displayGiftCardPurchaseInProfile: undefined,
    homeTrending: {
      title,
      badge,
      trackingName: "best-deals",
      filters: { superFilterIds: [2] },
      imageUrl: `${settings.staticContentHost}/home/${trendingPicture}.jpg`,
    },
    ...record,
  };
}

/** By their keys of the remote configuration. Made when asked for, so that nothing is worked out while modules load. */
export function getBuiltInRecords(): ReadonlyMap<string, LocaleRemoteConfig> {
  const names = MARKET_NAMES.filter((name) => MARKETS[name].record);
  return new Map(names.map((name) => [getRecordKey(name), makeRecord(name, MARKETS[name])]));
}
