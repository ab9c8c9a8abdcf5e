import { useMemo } from "react";

import { useReloadOnReturn } from "@/hooks";
import { todayISODate } from "@/i18n/dates";
import type { DevicePosition } from "@/platform/position/types";
import { reloadFailed } from "@/queries";

import { toLoadedPages } from "../carousel/resultPages";
import { withHighlightedHotel } from "../highlight/highlight";
import { useHighlightedHotel } from "../highlight/useHighlightedHotel";
import { hasDayPassed } from "../request/firstSearch";
import { useHotelSearch } from "../request/useHotelSearch";
import { getSearchOutcome, mergePages } from "./searchOutcome";

interface SearchResultsInputs {
  position: DevicePosition | undefined;
  isMapCharged: boolean;
  isPricesIncludeAllTaxesUs: boolean;
}

const NO_PAGES: never[] = [];
/** The search stays open for days: what can be had, and for how much, changes by the hour. */
const FRESH_MS = 30 * 60_000;

/** What the app's one search has found, page by page and as one list, which the hotel of an incoming link leads. */
export function useSearchResults(inputs: SearchResultsInputs) {
  const { query, search, shownSearch, isPlaceKnown } = useHotelSearch(inputs);
  // Nothing is to be had on a day that has passed: the search for the next one begins once the guest is found.
  useReloadOnReturn(query, FRESH_MS, () => !hasDayPassed(search.request, todayISODate()));
  const { data, error, isPlaceholderData, isFetching, isFetchingNextPage, hasNextPage } = query;
  const { fetchNextPage, refetch } = query;
  const pages = data?.pages ?? NO_PAGES;
  const { isPricesIncludeAllTaxesUs } = inputs;
  const { highlightedHotel, isUnavailable } = useHighlightedHotel(pages, isPricesIncludeAllTaxesUs, FRESH_MS);
  // By hand: the list has hundreds of rows, and is drawn anew only for another value.
  const results = useMemo(() => mergePages(pages), [pages]);
  const hotelList = useMemo(
    () => results && { ...results, hotels: withHighlightedHotel(results.hotels ?? [], highlightedHotel) },
    [results, highlightedHotel],
  );

  return {
    search,
    shownSearch,
    isPlaceKnown,
    pages,
    results,
    hotelList,
    outcome: getSearchOutcome({ data, error, isPlaceholderData }),
    highlightedHotel,
    isHighlightedHotelUnavailable: isUnavailable,
    isFetching,
    isFetchingNextPage,
    isFetchNextPageError: query.isFetchNextPageError,
    nextPageError: query.isFetchNextPageError ? error : undefined,
    hasNextPage,
    /** For the carousel, which waits for it. */
    loadNextPage: async () => toLoadedPages(await fetchNextPage({ cancelRefetch: false })),
    /** For the list, which asks again as long as its end is in sight. */
    extendList: () => {
      if (hasNextPage && !isFetching) void fetchNextPage();
    },
    /** With the hotel of a link, which mostly failed for the same reason. */
    refetch: () => (query.isError ? reloadFailed() : refetch()),
  };
}
