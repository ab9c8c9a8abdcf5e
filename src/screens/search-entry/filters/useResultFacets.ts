import type { SearchHotelAggregation } from "@/api/schemas/search";
import { useLanguage } from "@/hooks";
import { useSearchMarkers } from "@/queries";
import { abTestTaxesUsQueryParam, useIsPricesIncludeAllTaxesUs } from "@/services/prices/allTaxes";
import { searchParamsToSearchRequestDTO } from "@/services/search/searchRequest";
import { useSearchParamStore } from "@/stores/useSearchParamStore";

/** What the results offer to filter by: as the last search told, or as the map's markers tell where there was none. */
export function useResultFacets(): SearchHotelAggregation | undefined {
  const known = useSearchParamStore((state) => state.aggregations);
  const searchParams = useSearchParamStore((state) => state.searchParams);
  const { lang } = useLanguage();
  const isPricesIncludeAllTaxesUs = useIsPricesIncludeAllTaxesUs();
  const markers = useSearchMarkers(
    searchParamsToSearchRequestDTO(searchParams),
    abTestTaxesUsQueryParam(isPricesIncludeAllTaxesUs),
    { enabled: !known },
    lang,
  );
  return known ?? markers.data?.aggregations;
}
