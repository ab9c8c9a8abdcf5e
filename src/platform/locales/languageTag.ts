import type { DeviceLocale } from "./types";

/** Reads "zh-Hant-HK"; undefined for a tag that isn't one. */
export function parseLanguageTag(languageTag: string): DeviceLocale | undefined {
  const [languageCode, ...rest] = languageTag.split("-");
  if (!languageCode) return undefined;
  const regionCode = rest.find((part) => /^([A-Za-z]{2}|\d{3})$/.test(part))?.toUpperCase();
  return { languageCode: languageCode.toLowerCase(), regionCode, languageTag };
}
