import { useQuery } from "@tanstack/react-query";

import { listUserBookings } from "@/api/users/listUserBookings";

const LIMIT = 10;

export const recentBookingsKey = ["ai-assistant", "recent-bookings"] as const;

/** The signed-in guest's latest bookings, for the assistant: a failure counts as none. */
export function useRecentBookings(language: string, apiToken: string | undefined) {
  const { data, isFetched } = useQuery({
    queryKey: [...recentBookingsKey, language],
    queryFn: () => listUserBookings({ apiToken: apiToken!, params: { limit: LIMIT } }),
    enabled: !!apiToken,
    meta: { isOfAccount: true },
  });
  return { bookings: typeof data === "object" ? (data.bookings ?? []) : [], isFetched };
}
