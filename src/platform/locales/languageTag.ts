import type { DeviceLocale } from "./types";

/** "419", Latin America, is a region of the world, and nobody's country. */
export const isCountry = (region: string | null | undefined): region is string =>
  /^[A-Z]{2}$/i.test(region ?? "");

/** Reads "zh-Hant-HK"; undefined for a tag that isn't one. */
export function parseLanguageTag(languageTag: string): DeviceLocale | undefined {
  const [languageCode, ...rest] = languageTag.split("-");
  if (!languageCode) return undefined;
  const regionCode = rest.find(isCountry)?.toUpperCase();
  return { languageCode: languageCode.toLowerCase(), regionCode, languageTag };
}
