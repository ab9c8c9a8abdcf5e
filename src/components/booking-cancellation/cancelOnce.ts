import { cancelBooking } from "@/api/bookings/cancelBooking";
import { isBookingCancelled, isBookingReplaced } from "@/constants/bookingMarkings";
import { RESERVATION_ORIGIN_MOBILE_API } from "@/constants/reservationOrigin";
import { changeBooking } from "@/services/bookings/changeBooking";

export interface CancellationReason {
  reasonCode: string;
  /** "" for none. */
  reasonMessage: string;
}

/** "replaced" when another booking stands in its place. */
export type CancellationOutcome = "cancelled" | "replaced";

/**
 * Gives what became of the booking. Rejects when it still stands, or nobody can tell.
 * @param earlier what the same cancellation rejected with when nobody could tell
 */
export const cancelOnce = (bookingUuid: string, reason: CancellationReason, earlier?: unknown) =>
  changeBooking<CancellationOutcome>(
    bookingUuid,
    async () => {
      await cancelBooking({ bookingUuid, data: { ...reason, origin: RESERVATION_ORIGIN_MOBILE_API } });
      return "cancelled";
    },
    (booking) => {
      if (isBookingReplaced(booking)) return "replaced";
      return isBookingCancelled(booking) ? "cancelled" : undefined;
    },
    earlier,
  );
