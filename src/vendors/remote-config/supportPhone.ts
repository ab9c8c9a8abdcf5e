import { locales } from "@/platform/locales";

import type { CustomerSupport } from "./customerSupport";
import { getRemoteConfigValue } from "./remoteConfig";

/** The brand's number for the device's first locale, as "en-GB", or else that of France; none where neither has one. */
export function getSupportPhone(
  support: CustomerSupport | undefined,
  languageTag: string | undefined,
): string | undefined {
  const entries = support?.customerSupport;
  const market = languageTag?.replace("-", "_") ?? "fr_FR";
  const entry = entries && (Object.hasOwn(entries, market) ? entries[market] : entries.fr_FR);
  return entry?.phoneNumber || undefined;
}

export const readSupportPhone = (): string | undefined =>
  getSupportPhone(getRemoteConfigValue("customer_support"), locales.list()[0]?.languageTag);
