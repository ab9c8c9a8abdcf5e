import { useQuery } from "@tanstack/react-query";

import { getReservationReview } from "@/api/reviews/getReservationReview";
import type { ReservationReviewDTO } from "@/api/schemas/bookings";

import type { HookOptions } from "./hookOptions";

export function useReservationReview(uuid: string, options?: HookOptions<ReservationReviewDTO>) {
  return useQuery({
    queryKey: ["reservation-review", uuid],
    queryFn: () => getReservationReview({ uuid }),
    ...options,
  });
}
