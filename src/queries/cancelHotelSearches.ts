import { queryClient } from "./queryClient";
import { hotelSearchKey as queryKey } from "./useInfiniteSearchHotels";

/** Ends every hotel search that still runs; what was found before stays. */
export const cancelHotelSearches = (): Promise<void> => queryClient.cancelQueries({ queryKey });

/** Ends further pages and refreshes alone: a search that has no result of its own yet goes on. */
export const cancelFurtherHotels = (): Promise<void> =>
  queryClient.cancelQueries({ queryKey, predicate: ({ state }) => state.data !== undefined });
