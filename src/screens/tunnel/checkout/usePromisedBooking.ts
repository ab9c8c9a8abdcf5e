import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { withoutPassedDeadline } from "@/components/price-breakdown/cancellationLine";
import { useClockIn } from "@/hooks";

import { useCheckout } from "./CheckoutProvider";

/** The booking as the checkout may show it: non-refundable once its free cancellation is over by the hotel's clock. */
export function usePromisedBooking(booking: TunnelBookingDTO): TunnelBookingDTO {
  const { timezone } = useCheckout().context.hotel;
  return withoutPassedDeadline(booking, useClockIn(timezone));
}
