import { useInfiniteQuery } from "@tanstack/react-query";

import type { ListHotelsOutput, SearchRequestDTO } from "@/api/schemas/search";
import { listHotels } from "@/api/search/listHotels";

import {
  keepsPrevious,
  KEY_CURRENCY,
  KEY_LANGUAGE,
  noMountReload,
  withHonestSuccess,
  type PagedHookOptions,
} from "./hookOptions";
import { nextPage } from "./nextPage";
import { withoutUserLocation } from "./withoutUserLocation";

/** The paged hotel search. Cancelling the queries under "searchHotels" cancels their requests too. */
export function useInfiniteSearchHotels(
  request: SearchRequestDTO,
  abtestTaxesAndFeesUS?: string,
  extraKey?: unknown,
  options?: PagedHookOptions<ListHotelsOutput>,
  language: string = KEY_LANGUAGE,
  currency: string = KEY_CURRENCY,
) {
  return withHonestSuccess(
    useInfiniteQuery({
      queryKey: [
        "searchHotels",
        currency,
        language,
        withoutUserLocation(request),
        extraKey,
        abtestTaxesAndFeesUS,
      ],
      queryFn: ({ pageParam, signal }) =>
        listHotels(
          { params: { ...request, page: pageParam }, abtestTaxesAndFeesUS },
          performance.now(),
          signal,
        ),
      initialPageParam: 1,
      getNextPageParam: nextPage,
      staleTime: 5_000,
      gcTime: 0,
      ...keepsPrevious,
      ...noMountReload,
      ...options,
    }),
  );
}
