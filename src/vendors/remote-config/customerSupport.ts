import { ZENDESK_LANG } from "@/i18n/languages";
import { MARKETS, type MarketName } from "@/markets/markets";
import { settings } from "@/settings";

import { SUPPORT_TEXTS, type SupportTexts } from "./supportTexts";

/** Customer service of one region. Its texts are shown as they stand; an absent contact hides its section. */
export interface CustomerSupportEntry extends SupportTexts {
  countryName: string;
  flagUrl: string;
  zendeskLocale?: string;
  supportEmail?: string;
  phoneNumber?: string;
}

export interface CustomerSupport {
  /** By the `locale` of the market's record, as "fr_FR". */
  customerSupport: Record<string, CustomerSupportEntry>;
}

/** The markets that have a region, in the order of the list. */
const REGIONS: readonly MarketName[] = [
  "fr_FR",
  "en_US",
  "en_GB",
  "en_IE",
  "de_DE",
  "de_AT",
  "es_ES",
  "it_IT",
  "nl_NL",
  "fr_BE",
  "fr_CH",
  "pt_PT",
  "tr",
  "en_CA",
  "fr_CA",
  "en_SG",
  "zh_SG",
  "en_AU",
];

function makeEntry(name: MarketName): CustomerSupportEntry | undefined {
  const { language, email = "general", support, ...market } = MARKETS[name];
  if (!support) return undefined;
  const phone = support.phone ?? market.phone;
  return {
    ...(SUPPORT_TEXTS[language] ?? SUPPORT_TEXTS.en),
    countryName: support.countryName,
    flagUrl: `${settings.staticContentHost}/flags/${support.flag}.png`,
    zendeskLocale: ZENDESK_LANG[language],
    supportEmail: settings.contactEmails[email],
    phoneNumber: phone && settings.supportPhones[phone],
  };
}

/** Made when asked for, so that nothing is worked out while modules load. */
export function customerSupport(): CustomerSupport {
  const entries = REGIONS.flatMap((name) => {
    const entry = makeEntry(name);
    return entry ? [[name, entry] as const] : [];
  });
  return { customerSupport: Object.fromEntries(entries) };
}
