import { getBooking } from "@/api/bookings/getBooking";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { queryClient } from "@/queries/queryClient";
import { mayBeDone, readAfterFailure, sendChange } from "@/queries/readAfterFailure";
import { detailBookingKey } from "@/queries/useDetailBooking";

/** When a change failed of which nobody could tell whether it was made, by what it rejected with. */
const unclear = new WeakMap<object, number>();

/** Nobody could tell whether the change was made that rejected with this. */
export const isUnclear = (error: unknown): boolean => unclear.has(Object(error));

/** Later, the guest may have other plans, and a cancellation may cost more. */
const MEANT_FOR_MS = 5 * 60_000;

/**
 * Sends a change of a booking. When it fails, the booking itself tells what has happened: the change may have been made
 * and only its answer lost, or the server may still be at work on it. Rejects when `findOutcome` gives nothing, since the
 * booking is as before, or when nobody can tell (`isUnclear`).
 * @param earlier what the same change rejected with when nobody could tell: first it is looked up, and only sent again
 * where it wasn't made
 */
export async function changeBooking<Outcome>(
  bookingUuid: string,
  send: () => Promise<Outcome>,
  findOutcome: (booking: TunnelBookingDTO, error: unknown) => Outcome | undefined,
  earlier?: unknown,
): Promise<Outcome> {
  const queryKey = [...detailBookingKey, bookingUuid];
  const read = () => getBooking({ bookingUUID: bookingUuid });

  const failedAt = unclear.get(Object(earlier));
  if (failedAt !== undefined) {
    const booking = await read().catch(() => Promise.reject(earlier));
    const outcome = findOutcome(booking, earlier);
    if (outcome !== undefined) return outcome;
    if (Date.now() - failedAt > MEANT_FOR_MS) {
      unclear.delete(Object(earlier));
      queryClient.setQueriesData({ queryKey }, { booking });
      throw earlier;
    }
  }

  try {
    return await sendChange(send);
  } catch (error) {
    const isThere = (current: TunnelBookingDTO) => findOutcome(current, error) !== undefined;
    const booking = await readAfterFailure(error, read, isThere).catch(() => undefined);
    const outcome = booking && findOutcome(booking, error);
    if (outcome !== undefined) return outcome;
    if (booking) {
      // Somebody else may have changed it: its page shows how it stands.
      queryClient.setQueriesData({ queryKey }, { booking });
    } else if (mayBeDone(error)) {
      unclear.set(Object(error), Date.now());
      // Its page asks again once the line is back.
      void queryClient.invalidateQueries({ queryKey });
    }
    throw error;
  }
}
