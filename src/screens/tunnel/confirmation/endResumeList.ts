import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { bookingCheckoutIso } from "@/services/bookings/stayHours";
import { useAuthStore } from "@/stores/useAuthStore";
import { getAuthOwnerKey, useResumeSearchStore } from "@/stores/useResumeSearchStore";

/** Who has booked needs no hotels to come back to; with an account, none joins them before the stay is over. */
export function endResumeList(booking: TunnelBookingDTO): void {
  const session = useAuthStore.getState();
  const { ensureOwner, clearEntries, setUpcomingBlock } = useResumeSearchStore.getState();
  ensureOwner(getAuthOwnerKey(session));
  clearEntries();
  if (!session.isLoggedIn) return;
  const { bookingUuid } = booking;
  setUpcomingBlock({ bookingUuid, blockedUntil: bookingCheckoutIso(booking) });
}
