import { getBooking } from "@/api/bookings/getBooking";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { isSureRefusal } from "@/errors/getFailureKind";
import { queryClient } from "@/queries/queryClient";
import { READINGS_AFTER_FAILURE, readUntil } from "@/queries/readOutcome";
import { detailBookingKey } from "@/queries/useDetailBooking";

/**
 * Sends a change of a booking. When it fails, the booking itself tells what has happened: the change may have been made
 * and only its answer lost, or the server may still be at work on it. Rejects when `findOutcome` gives nothing, since the booking is as before, or nobody can tell.
 */
export async function changeBooking<Outcome>(
  bookingUuid: string,
  send: () => Promise<Outcome>,
  findOutcome: (booking: TunnelBookingDTO, error: unknown) => Outcome | undefined,
): Promise<Outcome> {
  try {
    return await send();
  } catch (error) {
    const booking = await readUntil(
      () => getBooking({ bookingUUID: bookingUuid }),
      (current) => findOutcome(current, error) !== undefined,
      isSureRefusal(error) ? 1 : READINGS_AFTER_FAILURE,
    ).catch(() => undefined);
    const outcome = booking && findOutcome(booking, error);
    if (outcome !== undefined) return outcome;
    // Somebody else may have changed it: its page shows how it stands.
    if (booking) queryClient.setQueriesData({ queryKey: [...detailBookingKey, bookingUuid] }, { booking });
    throw error;
  }
}
