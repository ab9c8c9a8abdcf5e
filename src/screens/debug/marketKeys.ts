const OTHER_KEYS = [
  "amplitudeApiKey",
  "minimumMandatoryVersion",
  "minimumRecommendedVersion",
  "currencies",
  "shouldShowReinstallPopinOnError",
  "customer_support",
];

/** The keys of the remote configuration that hold a market record. */
export const marketKeys = (keys: string[]): string[] =>
  keys.filter((key) => !OTHER_KEYS.includes(key)).sort();
