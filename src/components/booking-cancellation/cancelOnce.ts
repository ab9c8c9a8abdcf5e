import { cancelBooking } from "@/api/bookings/cancelBooking";
import { isBookingCancelled, isBookingReplaced } from "@/constants/bookingMarkings";
import { RESERVATION_ORIGIN_MOBILE_API } from "@/constants/reservationOrigin";
import { changeBooking, type Repetition } from "@/services/bookings/changeBooking";

export interface CancellationReason {
  reasonCode: string;
  /** "" for none. */
  reasonMessage: string;
}

/** "replaced" when another booking stands in its place. */
export type CancellationOutcome = "cancelled" | "replaced";

/** Gives what became of the booking. Rejects when it still stands, or nobody can tell. */
export const cancelOnce = (bookingUuid: string, reason: CancellationReason, repetition?: Repetition) =>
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
    repetition,
  );
