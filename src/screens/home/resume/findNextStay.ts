import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { isBookingConfirmed, isBookingPending } from "@/constants/bookingMarkings";
import { getStayEnd, getStayHours } from "@/services/bookings/stayHours";

const beginOf = (booking: TunnelBookingDTO): string => {
  const { hour = 0, minute = 0 } = getStayHours(booking)?.start ?? {};
  return `${booking.checkinDate.slice(0, 10)} ${String(hour * 60 + minute).padStart(4, "0")}`;
};

/**
 * By the server's word. What has ended since it spoke is told by this device's clock, which may be that of another time
 * zone: it knows no better about what had ended by then.
 */
function isOver(booking: TunnelBookingDTO, loadedAt: number, now: number): boolean {
  const end = getStayEnd(booking).getTime();
  return booking.isPassed || (end > loadedAt && end <= now);
}

/** The first stay that isn't over and that stands, or that its hotel may still confirm. */
export function findNextStay(
  bookings: readonly TunnelBookingDTO[] | undefined,
  loadedAt: number,
  now: number,
): TunnelBookingDTO | undefined {
  return bookings
    ?.filter((booking) => isBookingConfirmed(booking) || isBookingPending(booking))
    .filter((booking) => booking.checkinDate && !isOver(booking, loadedAt, now))
    .sort((one, other) => (beginOf(one) < beginOf(other) ? -1 : 1))[0];
}
