import { FEATURE_KEYS } from "@/analytics/experiments/featureKeys";
import { useKameleoonFeatureFlag } from "@/hooks";
import { useIsPricesIncludeAllTaxesUs } from "@/services/prices/allTaxes";

/** What this guest's groups in the experiments make of the screen. */
export function useSearchFeatures() {
  const isPricesIncludeAllTaxesUs = useIsPricesIncludeAllTaxesUs();
  const hasTopFilters = useKameleoonFeatureFlag(FEATURE_KEYS.TOP_FILTER_SEARCH).value === "on";
  const hasAssistant = useKameleoonFeatureFlag(FEATURE_KEYS.AGENT_IA, !hasTopFilters).value === "on";
  return { isPricesIncludeAllTaxesUs, hasTopFilters, hasAssistant };
}
