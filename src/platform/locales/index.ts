import type { DeviceLocale, Locales } from "./types";

/** Reads "zh-Hant-HK"; undefined for a tag that isn't one. */
export function parseLanguageTag(languageTag: string): DeviceLocale | undefined {
  const [languageCode, ...rest] = languageTag.split("-");
  if (!languageCode) return undefined;
  const regionCode = rest.find((part) => /^([A-Za-z]{2}|\d{3})$/.test(part))?.toUpperCase();
  return { languageCode: languageCode.toLowerCase(), regionCode, languageTag };
}

/** A browser has languages but no region setting: the first language that names a region stands for it. */
export const locales: Locales = {
  list: () => navigator.languages.map(parseLanguageTag).filter((locale) => locale !== undefined),
  country: () => locales.list().find((locale) => locale.regionCode)?.regionCode,
};
