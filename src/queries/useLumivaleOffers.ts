import { useInfiniteQuery } from "@tanstack/react-query";

import { listLumivaleOffersBySlug } from "@/api/offers/listLumivaleOffersBySlug";
import type { LumivaleOfferDTO } from "@/api/schemas/lumivale";
import type { SearchRequestDTO } from "@/api/schemas/search";

import { failsSoon, useGuestKey } from "./hookOptions";
import { loadMore } from "./loadMore";
import { nextPage } from "./nextPage";

/** Older offers are loaded anew once the guest is back. */
const FRESH_MS = 5 * 60_000;

/**
 * The experiences that a place sells on a day, page by page. They load while `isShown`; another day, theme or place
 * starts with nothing, and a load that fails keeps what is there.
 */
export function useLumivaleOffers(request: SearchRequestDTO, isShown: boolean) {
  // The time of day goes on by itself: it is told to the server, and starts no list of its own.
  const { userCurrentTime, ...search } = request;
  const query = useInfiniteQuery({
    queryKey: ["lumivaleOffers", ...useGuestKey(), search],
    queryFn: ({ pageParam, signal }) =>
      listLumivaleOffersBySlug({ params: { ...request, page: pageParam } }, signal),
    initialPageParam: 1,
    getNextPageParam: nextPage,
    enabled: isShown,
    staleTime: FRESH_MS,
    ...failsSoon,
  });
  const { data, error, isFetchingNextPage, isFetchNextPageError } = query;
  return {
    /** Undefined until the first answer. */
    offers: data && listOffers(data.pages),
    error,
    isFetchingNextPage,
    isFetchNextPageError,
    loadMore: () => loadMore(query),
  };
}

/** Each offer once: one that sells out between two loads moves others to the next page. */
function listOffers(pages: readonly { offers?: readonly LumivaleOfferDTO[] | null }[]): LumivaleOfferDTO[] {
  const openable = pages.flatMap(({ offers }) => offers ?? []).filter(({ hotel }) => hotel?.slug);
  return [...new Map(openable.map((offer) => [offer.id, offer])).values()];
}
