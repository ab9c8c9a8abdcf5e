import { useInfiniteQuery } from "@tanstack/react-query";
import { subDays } from "date-fns";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { loadUserBookings } from "@/api/users/listUserBookings";
import { toISODate } from "@/i18n/dates";
import { useAuthStore } from "@/stores/useAuthStore";

import { bookingsKey } from "./bookingsKey";
import { useGuestKey } from "./hookOptions";
import { loadMore } from "./loadMore";
import { nextPage } from "./nextPage";

interface Period {
  params: { "checkin-after": string } | { "checkout-before": string };
  has: (booking: TunnelBookingDTO) => boolean;
}

const getYesterday = (now: Date) => toISODate(subDays(now, 1));

/**
 * What isn't over is no past stay, also when it began yesterday: it may last past midnight, and this phone may be a day
 * ahead of the hotel. One that ended today stays with those ahead until midnight. What was cancelled may never count as
 * over: from two days ago on it is past all the same.
 */
const PERIODS = {
  future: (now: Date): Period => ({
    params: { "checkin-after": getYesterday(now) },
    has: ({ isPassed, checkinDate }) => isPassed === false || !(checkinDate < toISODate(now)),
  }),
  past: (now: Date): Period => ({
    params: { "checkout-before": toISODate(now) },
    has: ({ isPassed, checkinDate }) => isPassed !== false || checkinDate < getYesterday(now),
  }),
};

/** What a page of the server's has for the list; one that has nothing for it counts with the next. */
async function loadPage(
  period: keyof typeof PERIODS,
  apiToken: string,
  page: number,
): ReturnType<typeof loadUserBookings> {
  const { params, has } = PERIODS[period](new Date());
  const answer = await loadUserBookings({ apiToken, params: { ...params, page } });
  const bookings = answer.bookings?.filter(has) ?? [];
  const next = nextPage(answer) ?? 0;
  return bookings.length === 0 && next > page ? loadPage(period, apiToken, next) : { ...answer, bookings };
}

export type UserBookings = ReturnType<typeof useUserBookings>;

/** The signed-in guest's stays, ahead or past, page by page. A load that fails keeps what is there. */
export function useUserBookings(period: keyof typeof PERIODS) {
  const [language] = useGuestKey();
  const apiToken = useAuthStore(({ data }) => data?.tokenBase64);
  const query = useInfiniteQuery({
    queryKey: [...bookingsKey, period, language],
    queryFn: ({ pageParam }) => loadPage(period, apiToken!, pageParam),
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
