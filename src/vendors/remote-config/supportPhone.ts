import { locales } from "@/platform/locales";
import type { DeviceLocale } from "@/platform/locales/types";

import { readSupportRegions, type SupportRegion } from "./supportRegions";

/** The brand's number for the device's first locale, or else that of France; none where the region has none. */
export function getSupportPhone(
  regions: readonly SupportRegion[],
  locale: DeviceLocale | undefined,
): string | undefined {
  const keys = ["fr_FR"];
  if (locale) {
    const { languageTag, languageCode, regionCode } = locale;
    // "zh-Hans-SG" finds "zh_SG", and "tr-TR" finds "tr".
    keys.unshift(languageTag.replaceAll("-", "_"), `${languageCode}_${regionCode}`, languageCode);
  }
  const [region] = keys.flatMap((wanted) => regions.find(({ key }) => key === wanted) ?? []);
  return region?.entry.phoneNumber || undefined;
}

export const readSupportPhone = (): string | undefined =>
  getSupportPhone(readSupportRegions(), locales.list()[0]);
