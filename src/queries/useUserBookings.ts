import { useInfiniteQuery } from "@tanstack/react-query";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { loadUserBookings } from "@/api/users/listUserBookings";
import { todayISODate } from "@/i18n/dates";
import { useAuthStore } from "@/stores/useAuthStore";

import { bookingsKey } from "./bookingsKey";
import { useGuestKey } from "./hookOptions";
import { loadMore } from "./loadMore";
import { nextPage } from "./nextPage";

const PERIODS = {
  future: () => ({ "checkin-after": todayISODate() }),
  past: () => ({ "checkout-before": todayISODate() }),
};

export type UserBookings = ReturnType<typeof useUserBookings>;

/** The signed-in guest's stays, from today on or before, page by page. A load that fails keeps what is there. */
export function useUserBookings(period: keyof typeof PERIODS) {
  const [language] = useGuestKey();
  const apiToken = useAuthStore(({ data }) => data?.tokenBase64);
  const query = useInfiniteQuery({
    queryKey: [...bookingsKey, period, language],
    queryFn: ({ pageParam }) =>
      loadUserBookings({ apiToken: apiToken!, params: { ...PERIODS[period](), page: pageParam } }),
    initialPageParam: 1,
    getNextPageParam: nextPage,
    enabled: !!apiToken,
    // The guest is told at once, and asks again.
    retry: false,
    meta: { isOfAccount: true, errorMessage: "Error while fetching user bookings" },
  });
  const {
    isEnabled,
    data,
    dataUpdatedAt,
    error,
    isError,
    isPending,
    isFetched,
    isFetching,
    isFetchingNextPage,
    isFetchNextPageError,
    hasNextPage,
    refetch,
  } = query;
  return {
    /** Undefined until the first answer. */
    bookings: data && listBookings(data.pages),
    dataUpdatedAt,
    isEnabled,
    error,
    isError,
    isPending,
    /** Answered once, be it with a failure. */
    isFetched,
    isFetching,
    isFetchingNextPage,
    isFetchNextPageError,
    hasNextPage,
    refetch,
    loadMore: () => loadMore(query),
  };
}

/** Each booking once: one that was made or cancelled between two loads moves others to the next page. */
export function listBookings(
  pages: readonly { bookings?: readonly TunnelBookingDTO[] | null }[],
): TunnelBookingDTO[] {
  const all = pages.flatMap(({ bookings }) => bookings ?? []);
  return [...new Map(all.map((booking) => [booking.bookingUuid, booking])).values()];
}
