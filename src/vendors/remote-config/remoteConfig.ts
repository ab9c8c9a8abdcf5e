/** The only way to read the remote configuration: the top-level keys, and the market record that fits the device. */
import { isCurrencyCode } from "@/constants/currencies";
import { captureSentryError } from "@/errors/captureSentryError";
import { BASE_RECORD, getBuiltInRecords } from "@/markets/builtInRecords";
import type { LocaleRemoteConfig } from "@/markets/marketRecord";
import { findRecordKeyOf } from "@/markets/markets";
import { locales } from "@/platform/locales";
import { remoteConfigService } from "@/platform/remote-config";
import { useDebugStore } from "@/stores/useDebugStore";

import type { CustomerSupport } from "./customerSupport";

/** One value of each field's kind. */
const KINDS: Record<string, unknown> = {
  ...BASE_RECORD,
  searchPage: "",
  showPayAtTheHotelFilter: false,
  domain: "",
  displayPromotionCode: false,
  showPromoCodeFilter: false,
  showGiftCardFilter: false,
  displayGiftCardPurchaseInProfile: false,
  homeTrending: {},
  lumivale: [],
  amplitude: {},
} satisfies Record<Exclude<keyof LocaleRemoteConfig, keyof typeof BASE_RECORD>, unknown>;

const kindOf = (value: unknown) => (Array.isArray(value) ? "list" : typeof value);

/** A slip in one field of a record, made in a console by hand, must not cost more than that field. */
function isSound([name, value]: [string, unknown]): boolean {
  // Null is a cut-off that never passes.
  if (value === null) return name === "timeBeforeTomorrow";
  if (Object.hasOwn(KINDS, name) && kindOf(value) !== kindOf(KINDS[name])) return false;
  if (name === "currency") return isCurrencyCode(value);
  if (name !== "location") return true;
  const { coordinates } = value as { coordinates?: unknown };
  return Array.isArray(coordinates) && coordinates.length === 2 && coordinates.every(Number.isFinite);
}

type TextKey = "amplitudeApiKey" | "minimumMandatoryVersion" | "minimumRecommendedVersion";
const TEXT_KEYS: readonly string[] = [
  "amplitudeApiKey",
  "minimumMandatoryVersion",
  "minimumRecommendedVersion",
] satisfies TextKey[];

export function getRemoteConfigValue(key: TextKey): string;
export function getRemoteConfigValue(key: "shouldShowReinstallPopinOnError"): boolean;
export function getRemoteConfigValue(key: "customer_support"): CustomerSupport | undefined;
export function getRemoteConfigValue(key: string): unknown;
export function getRemoteConfigValue(key: string): unknown {
  if (TEXT_KEYS.includes(key)) return remoteConfigService.getString(key);
  if (key === "shouldShowReinstallPopinOnError") return remoteConfigService.getBoolean(key);
  return parsed(key);
}

/** The record of the device's market; nothing when no key that fits has a value. */
export function getRemoteConfig(): LocaleRemoteConfig | undefined {
  for (const key of marketKeys()) {
    const record = parsed(key);
    if (record) return record as LocaleRemoteConfig;
  }
  return undefined;
}

/** For screens: the market record, or the debug menu's, laid over the built-in one. */
export function useRemoteConfig(): LocaleRemoteConfig {
  // The active values are read again at every draw; the compiler would keep the first answer.
  "use no memo";
  const override = useDebugStore((state) => state.remoteConfig);
  return effectiveRecord(override ?? getRemoteConfig());
}

/** For code outside screens: the same record as `useRemoteConfig`, as it is now. */
export function getEffectiveRemoteConfig(): LocaleRemoteConfig {
  return effectiveRecord(useDebugStore.getState().remoteConfig ?? getRemoteConfig());
}

/** One result for each record, so that a screen that reads it doesn't redraw for an equal copy. */
const effectiveRecords = new WeakMap<LocaleRemoteConfig, LocaleRemoteConfig>();

function effectiveRecord(market: LocaleRemoteConfig | undefined): LocaleRemoteConfig {
  if (!market) return BASE_RECORD;
  let record = effectiveRecords.get(market);
  if (!record) {
    record = { ...BASE_RECORD, ...Object.fromEntries(Object.entries(market).filter(isSound)) };
    effectiveRecords.set(market, record);
  }
  return record;
}

function* marketKeys(): Generator<string> {
  const country = locales.country();
  for (const { languageCode } of locales.list()) {
    if (country) yield `${languageCode}_${country}`;
    const keyOfCountry = country && findRecordKeyOf(country);
    if (keyOfCountry) yield keyOfCountry;
    yield languageCode;
  }
  yield "en";
}

/**
 * Each text is parsed once. One that isn't a JSON object is reported once; its market then has the built-in record, or
 * guests would be taken to another one. Else it counts as absent.
 */
const parsedTexts = new Map<string, { text: string; value: object | undefined }>();

function parsed(key: string): object | undefined {
  const text = remoteConfigService.getString(key);
  const known = parsedTexts.get(key);
  if (known?.text === text) return known.value;
  const value = text ? (parseObject(key, text) ?? getBuiltInRecords().get(key)) : undefined;
  parsedTexts.set(key, { text, value });
  return value;
}

function parseObject(key: string, text: string): object | undefined {
  try {
    const value: unknown = JSON.parse(text);
    if (typeof value === "object" && value !== null && !Array.isArray(value)) return value;
    throw new Error("Not an object");
  } catch (error) {
    captureSentryError(error, `Remote configuration ${key}`);
    return undefined;
  }
}
