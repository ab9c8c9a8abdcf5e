import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { isBookingConfirmed, isBookingPending } from "@/constants/bookingMarkings";

const beginOf = ({ checkinDate, offer }: TunnelBookingDTO): string => {
  const { hour = 0, minute = 0 } = offer?.timeslot?.start ?? {};
  return `${checkinDate.slice(0, 10)} ${String(hour * 60 + minute).padStart(4, "0")}`;
};

/** The first stay from `today` on that stands, or that its hotel may still confirm. */
export function findNextStay(
  bookings: readonly TunnelBookingDTO[] | undefined,
  today: string,
): TunnelBookingDTO | undefined {
  return (
    bookings
      ?.filter((booking) => isBookingConfirmed(booking) || isBookingPending(booking))
      // The list may be of yesterday.
      .filter(({ checkinDate }) => checkinDate >= today)
      .sort((one, other) => (beginOf(one) < beginOf(other) ? -1 : 1))[0]
  );
}
