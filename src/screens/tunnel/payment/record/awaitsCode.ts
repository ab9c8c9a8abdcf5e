import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { hasPayment } from "@/constants/bookingMarkings";
import type { OpenOrder } from "@/stores/useOpenOrdersStore";

/**
 * The payment has gone through, and a code sent by SMS is still to confirm the booking. Where something is paid online, the
 * code is asked for after it: nobody else may have heard that the guest has paid, in a bank's app for one.
 */
export const awaitsCode = (
  open: Pick<OpenOrder, "isPaid" | "isFree"> | undefined,
  booking: Pick<TunnelBookingDTO, "marking" | "onlinePayment"> | undefined,
): boolean =>
  booking?.marking === "customer-verification-requested" &&
  !!open &&
  (open.isPaid === true || (!open.isFree && hasPayment(booking)));
