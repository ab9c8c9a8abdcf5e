import { FEATURE_KEYS } from "@/analytics/experiments/featureKeys";
import type { SearchHotelAggregation } from "@/api/schemas/search";
import { useKameleoonFeatureFlag, useLanguage, useRemoteConfig } from "@/hooks";
import { abTestTaxesUsQueryParam } from "@/i18n/allTaxesPricing";
import { useSearchMarkers } from "@/queries";
import { searchParamsToSearchRequestDTO } from "@/services/search/searchRequest";
import { useSearchParamStore } from "@/stores/useSearchParamStore";

/** What the results offer to filter by: as the last search told, or as the map's markers tell where there was none. */
export function useResultFacets(): SearchHotelAggregation | undefined {
  const known = useSearchParamStore((state) => state.aggregations);
  const searchParams = useSearchParamStore((state) => state.searchParams);
  const { lang } = useLanguage();
  const isUnitedStates = useRemoteConfig().locale === "en_US";
  const allTaxes = useKameleoonFeatureFlag(FEATURE_KEYS.PRICES_INCLUDE_ALL_TAXES_US, isUnitedStates);
  const markers = useSearchMarkers(
    searchParamsToSearchRequestDTO(searchParams),
    abTestTaxesUsQueryParam(allTaxes.value === "on"),
    { enabled: !known },
    lang,
  );
  return known ?? markers.data?.aggregations;
}
