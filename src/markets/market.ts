import type { LanguageCode } from "@/i18n/languages";
import type { Settings } from "@/settings";

import type { LocaleRemoteConfig } from "./marketRecord";

/** What is special in one market. All but the language can be left out; `builtInRecords.ts` says what then holds. */
export interface Market {
  /** Of the texts that come with its record and with customer service. */
  language: LanguageCode;
  /** Devices set to this country come here, unless one of its markets speaks a language of theirs. */
  country?: string;
  /** The first part of its web host; without it, the international site. */
  site?: string;
  phone?: keyof Settings["supportPhones"];
  email?: keyof Settings["contactEmails"];

  /** The built-in record, where it differs from the others'. Without it, only the remote configuration can have one. */
  record?: RecordFacts;
  /** The record's key in the remote configuration, where that isn't the market's name. */
  recordKey?: string;
  /** File of the picture on the home page's trending card. */
  trendingPicture?: string;

  /** Its region on the page about customer service; `customerSupport.ts` has their order. */
  support?: {
    countryName: string;
    flag: string;
    /** Where it isn't the market's. */
    phone?: keyof Settings["supportPhones"];
  };

  startsWeekOnSunday?: true;
  /** The search step by step ends with what the stay must include. */
  asksWhatStayIncludes?: true;
  hasFilterWithoutPrepayment?: true;
  /** Takes part in the test that shows prices with all taxes. */
  hasAllTaxesTest?: true;
  /** The theme of the home page that follows those of every market; without it, the page shows no themes. */
  lastThematic?: "family-room" | "most-booked-by-travelers" | "shuttle-accessible";
  /** Ending of the files, where the themes have pictures of the market's own. */
  thematicPictures?: string;
  /** What its guests search most, as they call it. */
  popularPlaces?: readonly PopularPlace[];
}

type RecordFacts = Required<Pick<LocaleRemoteConfig, "currency" | "timeBeforeTomorrow" | "location">> &
  Omit<
    LocaleRemoteConfig,
    "contacts" | "legalMentions" | "termsAndConditions" | "dataPrivacy" | "domain" | "homeTrending"
  >;

export interface PopularPlace {
  readonly title: string;
  /** Of the place's own search page. */
  readonly slug: string;
}
