import { getBuiltInRecords } from "@/markets/builtInRecords";
import { settings } from "@/settings";

import { customerSupport } from "./customerSupport";

/**
 * What the app runs on at a first launch without network, and for every key that the fetched configuration lacks.
 * Every value is text; a market record is its JSON text.
 */
export function remoteConfigDefaults(): Record<string, string> {
  const markets = [...getBuiltInRecords()].map(([key, record]) => [key, JSON.stringify(record)]);
  return {
    amplitudeApiKey: settings.amplitudeApiKey,
    shouldShowReinstallPopinOnError: "true",
    minimumMandatoryVersion: "8.6.1",
    minimumRecommendedVersion: "8.6.1",
    customer_support: JSON.stringify(customerSupport()),
    ...Object.fromEntries(markets),
  };
}
