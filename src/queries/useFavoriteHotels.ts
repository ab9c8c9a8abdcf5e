import { useInfiniteQuery, useQueryClient, type InfiniteData } from "@tanstack/react-query";

import type { ListUserFavoritesOutput } from "@/api/schemas/users";
import { listOfflineUserFavorites } from "@/api/users/listOfflineUserFavorites";
import { listUserFavorites } from "@/api/users/listUserFavorites";

import { failsSoon, useGuestKey } from "./hookOptions";
import { loadMore } from "./loadMore";
import { nextPage } from "./nextPage";

interface FavoriteHotelsInput {
  /** The device's list. */
  favoriteHotelIds: number[];
  /** The signed-in guest's `tokenBase64`. */
  apiToken?: string;
}

/** Of the account's hotels; the device's own list is part of its key. */
export const accountFavoritesKey = ["online-data"] as const;
const deviceFavoritesKey = ["offline-data"] as const;

const LIMIT = 10;

/**
 * The favourite hotels, page by page: the account's, or those of the device for a signed-out guest. Every changed heart
 * loads them anew while the earlier pages stay, so a list shows only those whose id is still in the device's list.
 */
export function useFavoriteHotels({ favoriteHotelIds, apiToken }: FavoriteHotelsInput) {
  const queryClient = useQueryClient();
  const queryKey = [
    ...(apiToken ? accountFavoritesKey : deviceFavoritesKey),
    favoriteHotelIds,
    apiToken,
    ...useGuestKey(),
  ];

  function load(page: number): Promise<ListUserFavoritesOutput> {
    if (apiToken) return listUserFavorites({ apiToken, params: { page, limit: LIMIT } });
    // Asked for no hotel, the server may answer with all of them.
    if (favoriteHotelIds.length === 0) return Promise.resolve({ hotels: [] });
    return listOfflineUserFavorites({ params: { hotelIds: favoriteHotelIds, page, limit: LIMIT } });
  }

  const query = useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam }) => load(pageParam),
    initialPageParam: 1,
    getNextPageParam: nextPage,
    // What this guest sees now. As data, not as a placeholder: all its pages are loaded anew before any of them goes,
    // so that the list doesn't shrink to its first page under the guest's finger.
    initialData: () =>
      queryClient
        .getQueryCache()
        .findAll({ queryKey: queryKey.slice(0, 1), type: "active" })
        .find((shown) => shown.queryKey[2] === apiToken)?.state.data as Pages | undefined,
    meta: { isOfAccount: Boolean(apiToken) },
    ...failsSoon,
  });

  const { isEnabled, data, dataUpdatedAt, error, isError, isFetching, refetch } = query;
  const { isFetchingNextPage, isFetchNextPageError } = query;
  return {
    isEnabled,
    data,
    dataUpdatedAt,
    error,
    isError,
    isFetching,
    isFetchingNextPage,
    isFetchNextPageError,
    refetch,
    loadMore: () => loadMore(query),
  };
}

type Pages = InfiniteData<ListUserFavoritesOutput, number>;
