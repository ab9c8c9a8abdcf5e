import { settings, type Settings } from "@/settings";

import { SUPPORT_TEXTS } from "./supportTexts";

/** Customer service of one region. Its texts are shown as they stand; an absent contact hides its section. */
export interface CustomerSupportEntry {
  countryName: string;
  flagUrl: string;
  title: string;
  subtitle: string;
  /** What the guest chooses a region for: the caption above the list of regions. */
  localisation: string;
  zendeskLocale?: string;
  titleSectionFAQ: string;
  subTitleSectionFAQ: string;
  /** Opens the help centre's request form. */
  buttonSectionFAQ: string;
  titleSectionEmail: string;
  subTitleSectionEmail: string;
  supportEmail?: string;
  titleSectionPhone: string;
  scheduleSectionPhone: string;
  phoneNumber?: string;
}

export interface CustomerSupport {
  /** By market key, as "fr_FR". */
  customerSupport: Record<string, CustomerSupportEntry>;
}

type RegionRow = [
  countryName: string,
  flag: string,
  texts: keyof typeof SUPPORT_TEXTS,
  zendeskLocale: string,
  phone: keyof Settings["supportPhones"],
  email: keyof Settings["contactEmails"],
];

/** By the `locale` of the market's record, in the order of the list. */
const REGIONS: Record<string, RegionRow> = {
  fr_FR: ["France", "fr", "fr", "fr", "france", "general"],
  en_US: ["United States", "us", "en", "en-us", "unitedStates", "northAmerica"],
  en_GB: ["United Kingdom", "gb", "en", "en-us", "unitedKingdom", "general"],
  en_IE: ["Ireland", "ie", "en", "en-us", "international", "general"],
  de_DE: ["Deutschland", "de", "de", "de", "germany", "general"],
  de_AT: ["Österreich", "at", "de", "de", "germany", "general"],
  es_ES: ["España", "es", "es", "es", "spain", "general"],
  it_IT: ["Italia", "it", "it", "it", "international", "general"],
  nl_NL: ["Nederland", "nl", "nl", "nl-nl", "netherlands", "general"],
  fr_BE: ["Belgique", "be", "fr", "fr", "belgium", "general"],
  fr_CH: ["Suisse", "ch", "fr", "fr", "france", "general"],
  pt_PT: ["Portugal", "pt", "pt", "pt", "portugal", "general"],
  tr: ["Türkiye", "tr", "tr", "tr", "international", "general"],
  en_CA: ["Canada", "ca", "en", "en-us", "canada", "northAmerica"],
  fr_CA: ["Canada (français)", "ca", "fr", "fr", "canada", "northAmerica"],
  en_SG: ["Singapore", "sg", "en", "en-us", "singapore", "singapore"],
  zh_SG: ["新加坡", "sg", "zh", "zh-sg", "singapore", "singapore"],
  en_AU: ["Australia", "au", "en", "en-us", "australia", "australia"],
};

/** Made when asked for, so that nothing is worked out while modules load. */
export function customerSupport(): CustomerSupport {
  const entries = Object.entries(REGIONS).map(([key, row]) => {
    const [countryName, flag, texts, zendeskLocale, phone, email] = row;
    const entry: CustomerSupportEntry = {
      ...SUPPORT_TEXTS[texts],
      countryName,
      flagUrl: `${settings.staticContentHost}/flags/${flag}.png`,
      zendeskLocale,
      supportEmail: settings.contactEmails[email],
      phoneNumber: settings.supportPhones[phone],
    };
    return [key, entry];
  });
  return { customerSupport: Object.fromEntries(entries) };
}
