import type { SearchHotelAggregation } from "@/api/schemas/search";
import type { SearchParams } from "@/constants/searchParams";
import { useLanguage } from "@/hooks";
import { useSearchMarkers } from "@/queries";
import { abTestTaxesUsQueryParam, useIsPricesIncludeAllTaxesUs } from "@/services/prices/allTaxes";
import { searchParamsReducer } from "@/services/search/searchParamsReducer";
import { searchParamsToSearchRequestDTO } from "@/services/search/searchRequest";
import { useSearchParamStore } from "@/stores/useSearchParamStore";

import { offersNothing } from "./offeredIds";

/**
 * What the results offer to filter by, as the last search told. Where there was none, or where it found nothing, all that
 * the place has: a guest must be able to choose otherwise.
 */
export function useResultFacets(search: SearchParams): SearchHotelAggregation | undefined {
  const known = useSearchParamStore((state) => state.aggregations);
  const { lang } = useLanguage();
  const isPricesIncludeAllTaxesUs = useIsPricesIncludeAllTaxesUs();
  const isUseful = !!known && !offersNothing(known);
  const markers = useSearchMarkers(
    searchParamsToSearchRequestDTO(searchParamsReducer(search, { type: "clearFilters" })),
    abTestTaxesUsQueryParam(isPricesIncludeAllTaxesUs),
    { enabled: !isUseful },
    lang,
  );
  return isUseful ? known : (markers.data?.aggregations ?? known);
}
