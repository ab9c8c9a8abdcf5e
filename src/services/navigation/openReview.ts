import { router } from "expo-router";

import type { TunnelBookingDTO } from "@/api/schemas/booking";

/** The form in which the guest rates a stay that is over. */
export function openReview({ bookingUuid, reviewUuid }: TunnelBookingDTO): void {
  router.navigate({
    pathname: "/reservation/review",
    params: { bookingUuid, reviewUuid: reviewUuid ?? "" },
  });
}
