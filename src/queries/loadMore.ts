import type { InfiniteData, UseInfiniteQueryResult } from "@tanstack/react-query";

import { nextPage, type Page } from "./nextPage";

type PagedQuery = Pick<
  UseInfiniteQueryResult<InfiniteData<Page, number>>,
  "data" | "isFetching" | "refetch" | "fetchNextPage"
>;

/**
 * Loads the next page. A load under way ends first: it would be dropped, and the pages that it renews with it. So does one
 * that has begun in the meantime, for another key: the next page would count as a part of it and never come.
 */
export async function loadMore({ refetch, fetchNextPage, ...query }: PagedQuery): Promise<void> {
  let { data, isFetching } = query;
  // Without a first page there is nothing to go on from.
  if (!data) return;
  while (isFetching) ({ data, isFetching } = await refetch({ cancelRefetch: false }));
  const last = data?.pages.at(-1);
  // After the last page the cache would load nothing, and take all that is there for new.
  if (last && nextPage(last)) await fetchNextPage({ cancelRefetch: false });
}
