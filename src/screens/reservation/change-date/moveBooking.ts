import { changeDateBooking } from "@/api/bookings/changeDateBooking";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { RESERVATION_ORIGIN_MOBILE_API } from "@/constants/reservationOrigin";
import { changeBooking } from "@/services/bookings/changeBooking";

/**
 * Gives the booking of the new day, or nothing when the booking was moved and only the answer was lost. Rejects when it
 * stands where it was, or nobody can tell.
 */
export const moveBooking = (bookingUuid: string, changeDate: string): Promise<TunnelBookingDTO | undefined> =>
  changeBooking(
    bookingUuid,
    () => changeDateBooking({ bookingUuid, data: { changeDate, origin: RESERVATION_ORIGIN_MOBILE_API } }),
    ({ marking }) => marking === "cancelled-changed-date",
  );
