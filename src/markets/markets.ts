import { en_AU } from "./countries/australia";
import { de_AT } from "./countries/austria";
import { ar_BH } from "./countries/bahrain";
import { fr_BE } from "./countries/belgium";
import { pt_BR } from "./countries/brazil";
import { en_CA, fr_CA } from "./countries/canada";
import { cz } from "./countries/czechia";
import { fr, FR, fr_FR } from "./countries/france";
import { de_DE } from "./countries/germany";
import { en_HK, zh_HK } from "./countries/hongKong";
import { en_IE } from "./countries/ireland";
import { it_IT } from "./countries/italy";
import { nl_NL } from "./countries/netherlands";
import { pt_PT } from "./countries/portugal";
import { ar_QA } from "./countries/qatar";
import { en_SG, zh_SG } from "./countries/singapore";
import { ko_KR } from "./countries/southKorea";
import { es_ES } from "./countries/spain";
import { se } from "./countries/sweden";
import { de_CH, fr_CH } from "./countries/switzerland";
import { tr } from "./countries/turkey";
import { ar, ar_AE, en_AE } from "./countries/unitedArabEmirates";
import { en_GB } from "./countries/unitedKingdom";
import { en, en_US } from "./countries/unitedStates";
import type { Market } from "./market";

/** By name, which is the `locale` of the market's record unless that has another. The records keep this order. */
export const MARKETS = {
  se,
  tr,
  en_US,
  en_SG,
  ar_AE,
  en_IE,
  zh_SG,
  ar_BH,
  de_DE,
  ar,
  fr_BE,
  en_GB,
  fr_FR,
  fr,
  es_ES,
  cz,
  fr_CA,
  nl_NL,
  pt_PT,
  FR,
  en_CA,
  en_AU,
  ar_QA,
  en_AE,
  pt_BR,
  de_AT,
  zh_HK,
  fr_CH,
  it_IT,
  ko_KR,
  en,
  en_HK,
  de_CH,
} satisfies Record<string, Market>;

export type MarketName = keyof typeof MARKETS;

export const MARKET_NAMES = Object.keys(MARKETS) as readonly MarketName[];

/** The record that names its market may come from the remote configuration, and name one that nobody knows. */
export const findMarket = (locale: string | undefined): Market | undefined =>
  locale !== undefined && Object.hasOwn(MARKETS, locale) ? MARKETS[locale as MarketName] : undefined;

/** The weeks of all other markets start on Monday. */
export const countriesStartingWeekOnSunday: readonly string[] = MARKET_NAMES.filter(
  (name) => MARKETS[name].startsWeekOnSunday,
);

/** The key by which the remote configuration has the market's record. */
export function getRecordKey(name: MarketName): string {
  const { recordKey = name } = MARKETS[name];
  return recordKey;
}

/** The key of the record for devices in this country that find none in their languages. */
export function findRecordKeyOf(country: string): string | undefined {
  const name = MARKET_NAMES.find((market) => MARKETS[market].country === country);
  return name && getRecordKey(name);
}
