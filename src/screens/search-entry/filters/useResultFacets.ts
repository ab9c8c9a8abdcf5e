import type { SearchHotelAggregation } from "@/api/schemas/search";
import type { FailurePageProps } from "@/components/pages/FailurePage";
import type { SearchParams } from "@/constants/searchParams";
import { getFailureKind } from "@/errors/getFailureKind";
import { useLanguage, useLastFailure } from "@/hooks";
import { failsSoon, useSearchMarkers } from "@/queries";
import { abTestTaxesUsQueryParam, useIsPricesIncludeAllTaxesUs } from "@/services/prices/allTaxes";
import { searchParamsReducer } from "@/services/search/searchParamsReducer";
import { searchParamsToSearchRequestDTO } from "@/services/search/searchRequest";
import { useSearchParamStore } from "@/stores/useSearchParamStore";

import { offersNothing } from "./offeredIds";

interface ResultFacets {
  facets?: SearchHotelAggregation;
  /** Why they can't be had, with the way to try again. */
  failure?: Pick<FailurePageProps, "error" | "isRetrying" | "onRetry">;
}

/**
 * What the results offer to filter by, as the last search told. Where there was none, or where it found nothing, all that
 * the place has: a guest must be able to choose otherwise.
 */
export function useResultFacets(search: SearchParams): ResultFacets {
  const known = useSearchParamStore((state) => state.aggregations);
  const { lang } = useLanguage();
  const isPricesIncludeAllTaxesUs = useIsPricesIncludeAllTaxesUs();
  const isUseful = !!known && !offersNothing(known);
  const { data, error, isFetching, refetch } = useSearchMarkers(
    searchParamsToSearchRequestDTO(searchParamsReducer(search, { type: "clearFilters" })),
    abTestTaxesUsQueryParam(isPricesIncludeAllTaxesUs),
    { enabled: !isUseful, ...failsSoon },
    lang,
  );
  const lastError = useLastFailure(error);
  if (isUseful) return { facets: known };
  const failure = { error: lastError, isRetrying: isFetching, onRetry: () => void refetch() };
  // A refusal is an answer here, too: the place has nothing.
  const hasFailed = !data && !!lastError && getFailureKind(lastError) !== "refused";
  return { facets: data?.aggregations ?? known, failure: hasFailed ? failure : undefined };
}
