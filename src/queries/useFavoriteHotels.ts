import { useInfiniteQuery, type InfiniteData, type Query } from "@tanstack/react-query";

import type { ListUserFavoritesOutput } from "@/api/schemas/users";
import { listOfflineUserFavorites } from "@/api/users/listOfflineUserFavorites";
import { listUserFavorites } from "@/api/users/listUserFavorites";

import { withHonestSuccess } from "./hookOptions";
import { nextPage } from "./nextPage";

interface FavoriteHotelsInput {
  /** The device's list. */
  favoriteHotelIds: number[];
  /** The signed-in guest's `tokenBase64`. */
  apiToken?: string;
}

/** Of the account's hotels; the device's own list is part of its key. */
export const accountFavoritesKey = ["online-data"] as const;

const LIMIT = 10;

/**
 * The favourite hotels, page by page: the account's, or those of the device for a signed-out guest. Every changed heart
 * loads them anew while the earlier pages stay, so a list shows only those whose id is still in the device's list.
 */
export function useFavoriteHotels({ favoriteHotelIds, apiToken }: FavoriteHotelsInput) {
  const paging = {
    initialPageParam: 1,
    getNextPageParam: nextPage,
    // Not those of another guest.
    placeholderData: (pages: Pages | undefined, { queryKey }: Pick<Query, "queryKey"> = { queryKey: [] }) =>
      queryKey[2] === apiToken ? pages : undefined,
  };
  const offline = useInfiniteQuery({
    queryKey: ["offline-data", favoriteHotelIds, apiToken],
    queryFn: ({ pageParam: page }) =>
      listOfflineUserFavorites({ params: { hotelIds: favoriteHotelIds, page, limit: LIMIT } }),
    enabled: !apiToken,
    ...paging,
  });
  const online = useInfiniteQuery({
    queryKey: [...accountFavoritesKey, favoriteHotelIds, apiToken],
    queryFn: ({ pageParam: page }) =>
      listUserFavorites({ apiToken: apiToken!, params: { page, limit: LIMIT } }),
    enabled: !!apiToken,
    meta: { isOfAccount: true },
    ...paging,
  });
  return withHonestSuccess(apiToken ? online : offline);
}

type Pages = InfiniteData<ListUserFavoritesOutput, number>;
