import { useQuery } from "@tanstack/react-query";

import { listUserBookings } from "@/api/users/listUserBookings";

const LIMIT = 10;

/** The signed-in guest's latest bookings, for the assistant: a failure counts as none. */
export function useRecentBookings(language: string, apiToken: string | undefined) {
  const { data, isFetched } = useQuery({
    queryKey: ["ai-assistant", "recent-bookings", language],
    queryFn: () => listUserBookings({ apiToken: apiToken!, params: { limit: LIMIT } }),
    enabled: !!apiToken,
    meta: { isOfAccount: true },
  });
  return { bookings: typeof data === "object" ? (data.bookings ?? []) : [], isFetched };
}
