import { cancelBooking } from "@/api/bookings/cancelBooking";
import { getBooking } from "@/api/bookings/getBooking";
import { isBookingCancelled } from "@/constants/bookingMarkings";
import { RESERVATION_ORIGIN_MOBILE_API } from "@/constants/reservationOrigin";

export interface CancellationReason {
  reasonCode: string;
  /** "" for none. */
  reasonMessage: string;
}

/** Rejects only when the booking still stands, or nobody can tell: a lost answer may have cancelled it. */
export async function cancelOnce(bookingUuid: string, reason: CancellationReason): Promise<void> {
  try {
    await cancelBooking({ bookingUuid, data: { ...reason, origin: RESERVATION_ORIGIN_MOBILE_API } });
  } catch (error) {
    const booking = await getBooking({ bookingUUID: bookingUuid }).catch(() => undefined);
    if (!booking || !isBookingCancelled(booking)) throw error;
  }
}
