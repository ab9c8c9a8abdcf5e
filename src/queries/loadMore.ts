import type { UseInfiniteQueryResult } from "@tanstack/react-query";

type PagedQuery = Pick<UseInfiniteQueryResult, "data" | "isFetching" | "refetch" | "fetchNextPage">;

/**
 * Loads the next page. A load under way ends first: it would be dropped, and the pages that it renews with it. So does one
 * that has begun in the meantime, for another key: the next page would count as a part of it and never come.
 */
export async function loadMore({ data, isFetching, refetch, fetchNextPage }: PagedQuery): Promise<void> {
  // Without a first page there is nothing to go on from.
  if (!data) return;
  let isLoading = isFetching;
  while (isLoading) ({ isFetching: isLoading } = await refetch({ cancelRefetch: false }));
  await fetchNextPage({ cancelRefetch: false });
}
