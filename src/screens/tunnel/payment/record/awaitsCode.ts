import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { OpenOrder } from "@/stores/useOpenOrdersStore";

/**
 * The payment has gone through, and a code sent by SMS is still to confirm the booking. A payment without an answer counts
 * as one: its booking has come further since.
 */
export const awaitsCode = (
  open: Pick<OpenOrder, "isPaid" | "isFree" | "isUnanswered"> | undefined,
  booking: Pick<TunnelBookingDTO, "marking"> | undefined,
): boolean =>
  booking?.marking === "customer-verification-requested" &&
  !!open &&
  (open.isPaid === true || (open.isUnanswered === true && !open.isFree));
