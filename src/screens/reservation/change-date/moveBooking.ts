import { changeDateBooking } from "@/api/bookings/changeDateBooking";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { isBookingCancelled, isBookingReplaced } from "@/constants/bookingMarkings";
import { RESERVATION_ORIGIN_MOBILE_API } from "@/constants/reservationOrigin";
import { isSureRefusal } from "@/errors/getFailureKind";
import { changeBooking } from "@/services/bookings/changeBooking";

/**
 * Gives the booking of the new day, or what became of the old one where only that is known:
 * - moved: the answer was lost, and nothing names the new booking
 * - replaced: by somebody else, in the meantime
 *
 * Rejects when the booking stands where it was, or nobody can tell.
 * @param earlier what the same move rejected with when nobody could tell
 */
export const moveBooking = (
  bookingUuid: string,
  changeDate: string,
  earlier?: unknown,
): Promise<TunnelBookingDTO | "moved" | "replaced"> =>
  changeBooking<TunnelBookingDTO | "moved" | "replaced">(
    bookingUuid,
    () => changeDateBooking({ bookingUuid, data: { changeDate, origin: RESERVATION_ORIGIN_MOBILE_API } }),
    (booking, error) => {
      // Some keep their id.
      if (booking.checkinDate?.slice(0, 10) === changeDate && !isBookingCancelled(booking)) return booking;
      if (!isBookingReplaced(booking)) return undefined;
      const isOurs = booking.marking === "cancelled-changed-date" && !isSureRefusal(error);
      return isOurs ? "moved" : "replaced";
    },
    { earlier },
  );
