import { getBooking } from "@/api/bookings/getBooking";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { queryClient } from "@/queries/queryClient";
import { detailBookingKey } from "@/queries/useDetailBooking";

/**
 * Sends a change of a booking. When it fails, the booking itself tells whether the change was made and only its answer
 * was lost: then this gives nothing. Rejects when the booking is as before, or nobody can tell.
 */
export async function changeBooking<Answer>(
  bookingUuid: string,
  send: () => Promise<Answer>,
  isMade: (booking: TunnelBookingDTO) => boolean,
): Promise<Answer | undefined> {
  try {
    return await send();
  } catch (error) {
    const booking = await getBooking({ bookingUUID: bookingUuid }).catch(() => undefined);
    if (booking && isMade(booking)) return undefined;
    // Somebody else may have changed it: its page shows how it stands.
    if (booking) queryClient.setQueriesData({ queryKey: [...detailBookingKey, bookingUuid] }, { booking });
    throw error;
  }
}
