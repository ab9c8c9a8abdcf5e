/**
 * The test that shows guests in the United States prices with all taxes included. Records carry their prices twice: a
 * field, and its twin with the suffix B for this test.
 */
import { FEATURE_KEYS } from "@/analytics/experiments/featureKeys";
import { useKameleoonFeatureFlag } from "@/analytics/experiments/useKameleoonFeatureFlag";
import { findMarket } from "@/markets/markets";
import { useRemoteConfig } from "@/vendors/remote-config/remoteConfig";

/** Whether this guest is to see prices with all taxes. Asked once by a screen, which hands it to its rules and rows. */
export function useIsPricesIncludeAllTaxesUs(): boolean {
  const isAsked = findMarket(useRemoteConfig().locale)?.hasAllTaxesTest;
  return useKameleoonFeatureFlag(FEATURE_KEYS.PRICES_INCLUDE_ALL_TAXES_US, !!isAsked).value === "on";
}

/** The prices to show, and whether they are those with all taxes. */
export function resolveAbTestPricing<Pricing, PricingB>(
  pricing: Pricing,
  pricingB: PricingB,
  isEnabled: boolean,
): { pricing: Pricing | NonNullable<PricingB>; showPricesWithAllTaxes: boolean } {
  return isEnabled && pricingB !== undefined && pricingB !== null
    ? { pricing: pricingB, showPricesWithAllTaxes: true }
    : { pricing, showPricesWithAllTaxes: false };
}

/** Asks the search for those prices: a finished piece of query, written into the address as it stands. */
export function abTestTaxesUsQueryParam(isEnabled: boolean): string | undefined {
  return isEnabled ? "features%5Bab-test-taxes-us%5D=true" : undefined;
}
