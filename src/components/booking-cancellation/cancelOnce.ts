import { cancelBooking } from "@/api/bookings/cancelBooking";
import { isBookingCancelled } from "@/constants/bookingMarkings";
import { RESERVATION_ORIGIN_MOBILE_API } from "@/constants/reservationOrigin";
import { changeBooking } from "@/services/bookings/changeBooking";

export interface CancellationReason {
  reasonCode: string;
  /** "" for none. */
  reasonMessage: string;
}

/** Rejects only when the booking still stands, or nobody can tell. */
export async function cancelOnce(bookingUuid: string, reason: CancellationReason): Promise<void> {
  const data = { ...reason, origin: RESERVATION_ORIGIN_MOBILE_API };
  await changeBooking(bookingUuid, () => cancelBooking({ bookingUuid, data }), isBookingCancelled);
}
