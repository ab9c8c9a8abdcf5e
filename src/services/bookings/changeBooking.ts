import { getBooking } from "@/api/bookings/getBooking";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { queryClient } from "@/queries/queryClient";
import { mayBeDone, readAfterFailure, sendChange } from "@/queries/readAfterFailure";
import { detailBookingKey } from "@/queries/useDetailBooking";
import { rememberGuest } from "@/services/auth/session";

/** When a change failed of which nobody could tell whether it was made, by what it rejected with. */
const unclear = new WeakMap<object, number>();
/** The same of changes that turned out not to have been made when nobody wanted them any more. */
const outdated = new WeakSet<object>();

/** Nobody could tell whether the change was made that rejected with this. */
export const isUnclear = (error: unknown): boolean => unclear.has(Object(error));

/** The booking is as before, and the change wasn't sent again: what the guest had agreed to may have changed since. */
export const isOutdated = (error: unknown): boolean => outdated.has(Object(error));

/** Later, the guest may have other plans. */
const MEANT_FOR_MS = 5 * 60_000;

/** By booking, the latest of its changes that are under way. */
const changes = new Map<string, Promise<unknown>>();

/** Whoever leaves a booking and comes back can ask for a change while an earlier one is still being looked up. */
function inLine<Outcome>(bookingUuid: string, change: () => Promise<Outcome>): Promise<Outcome> {
  const earlier = changes.get(bookingUuid);
  const latest = (earlier ? earlier.then(change, change) : change()).finally(() => {
    if (changes.get(bookingUuid) === latest) changes.delete(bookingUuid);
  });
  changes.set(bookingUuid, latest);
  return latest;
}

export interface Repetition {
  /**
   * What the same change rejected with when nobody could tell: first it is looked up, and only sent again where it wasn't
   * made.
   */
  earlier?: unknown;
  /** Whether the guest has agreed to what the change means for the booking by now. */
  isAgreed?: (booking: TunnelBookingDTO) => boolean;
}

/**
 * Sends a change of a booking. When it fails, the booking itself tells what has happened: the change may have been made
 * and only its answer lost, or the server may still be at work on it. Rejects when `findOutcome` gives nothing, since the
 * booking is as before, or when nobody can tell (`isUnclear`).
 */
export function changeBooking<Outcome>(
  bookingUuid: string,
  send: () => Promise<Outcome>,
  findOutcome: (booking: TunnelBookingDTO, error: unknown) => Outcome | undefined,
  { earlier, isAgreed = () => true }: Repetition = {},
): Promise<Outcome> {
  const queryKey = [...detailBookingKey, bookingUuid];
  const isSameGuest = rememberGuest();

  async function lookUp(error: unknown) {
    const booking = await readAfterFailure(
      error,
      () => getBooking({ bookingUUID: bookingUuid }),
      (current) => findOutcome(current, error) !== undefined,
    );
    const outcome = findOutcome(booking, error);
    // Somebody else may have changed it: its page shows how it stands.
    if (outcome === undefined) queryClient.setQueriesData({ queryKey }, { booking });
    return { booking, outcome };
  }

  return inLine(bookingUuid, async () => {
    const failedAt = unclear.get(Object(earlier));
    if (failedAt !== undefined) {
      const { booking, outcome } = await lookUp(earlier).catch(() => Promise.reject(earlier));
      if (outcome !== undefined) return outcome;
      if (Date.now() - failedAt > MEANT_FOR_MS || !isAgreed(booking) || !isSameGuest()) {
        unclear.delete(Object(earlier));
        outdated.add(Object(earlier));
        throw earlier;
      }
    }

    try {
      return await sendChange(send);
    } catch (error) {
      const found = await lookUp(error).catch(() => undefined);
      if (found?.outcome !== undefined) return found.outcome;
      if (!found && mayBeDone(error)) {
        unclear.set(Object(error), Date.now());
        // Its page asks again once the line is back.
        void queryClient.invalidateQueries({ queryKey });
      }
      throw error;
    }
  });
}
