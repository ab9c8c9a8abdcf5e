/** Finds out what became of orders that were sent off. */
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { readAgain } from "@/queries/readOutcome";

import { awaitsCode } from "./awaitsCode";
import type { Attempts } from "./createAttempts";
import { getEndOfWork, openOrders } from "./openOrders";
import { SentAgain, type Order, type Send } from "./outcome";
import { PaymentUnclear } from "./PaymentRefusal";
import { inTime, readOrder, readToEnd, type Found, type ReadBooking } from "./readOrder";
import { toStay } from "./toOrder";

/**
 * How to tell the server what a vendor has approved of an order that reads unpaid, should there be anything. Rejects while
 * the vendor can't be asked.
 * @param isAtWork the server may still be at work on a payment of the order: then only that same one is told again
 */
export type FindUnsent = (booking: TunnelBookingDTO, isAtWork: boolean) => Promise<Send | undefined>;

export function createFollowing(attempts: Attempts, readBooking: ReadBooking, findUnsent: FindUnsent) {
  const { approved } = attempts;
  const followed = new Map<string, Promise<Found>>();

  const read = (bookingUuid: string) => readOrder(() => readBooking(bookingUuid));

  /**
   * What a vendor has approved and the server may not know: in this launch, or in one that was ended in the middle. Of a paid
   * order it knows, though its booking may read unpaid for a while, and would refuse to hear it twice. What it can't have
   * heard of yet waits until no other payment of the order can come through.
   */
  async function findApproved(
    bookingUuid: string,
    { standing, booking }: Found,
    isAtWork: boolean,
  ): Promise<Send | undefined> {
    if (openOrders.find(bookingUuid)?.isPaid) return undefined;
    const known = approved.get(bookingUuid);
    if (known && attempts.isTold(known)) return known;
    if (standing !== "unpaid" || !booking) return undefined;
    if (known) return isAtWork ? undefined : known;
    const send = await inTime(findUnsent(booking, isAtWork)).catch(() => {
      throw new PaymentUnclear();
    });
    if (send) approved.set(bookingUuid, send);
    return send;
  }

  /** A booking that waits for the code that confirms it has its payment: that was the answer to it. */
  function notePaid(open: Parameters<typeof awaitsCode>[0], bookingUuid: string, found: Found): Found {
    if (!awaitsCode(open, found.booking)) return found;
    openOrders.change(bookingUuid, { isPaid: true, isUnanswered: false });
    return { ...found, standing: "awaitsCode" };
  }

  async function findOut(order: Order): Promise<Found> {
    const { bookingUuid } = order;
    await inTime(attempts.whenEnded(bookingUuid));
    const open = openOrders.find(bookingUuid);
    const endOfWork = open ? getEndOfWork(open) : 0;
    const isAtWork = performance.now() < endOfWork;
    const look = async () => {
      const found = await read(bookingUuid);
      // Without it, the order would hold up every other stay, also after its guest has heard of it.
      if (open && !open.stay && found.booking)
        openOrders.change(bookingUuid, { stay: toStay(found.booking) });
      return notePaid(open, bookingUuid, found);
    };
    let found = await look();
    let send = await findApproved(bookingUuid, found, isAtWork);
    if (isAtWork && !send) {
      found = await readToEnd(found, look, endOfWork);
      // The guest may have come back from the bank meanwhile.
      send = await findApproved(bookingUuid, found, false);
    }
    const { standing } = found;
    if (standing === "booked" || standing === "hidden" || standing === "awaitsCode") return found;
    // The server has taken the payment, and its booking will follow.
    if (!send) return standing === "unpaid" && open?.isPaid ? { ...found, standing: "authorized" } : found;
    // Whoever has sent it meanwhile hears what comes of it.
    if (attempts.isRunning(bookingUuid)) return findOut(order);
    const outcome = await attempts.sendAgain(order, send);
    if (outcome.kind !== "booked") throw new SentAgain(order, outcome);
    const { booking = found.booking } = await readAgain(() => read(bookingUuid)).catch(() => found);
    return notePaid({ isPaid: true }, bookingUuid, { standing: "booked", booking });
  }

  return {
    /**
     * What is known of an order, by all that is held of it: the request that still runs, what its vendor has approved, and
     * its booking. Rejects while nobody can tell. Asked for twice at a time, it is found out once.
     */
    follow(order: Order): Promise<Found> {
      const { bookingUuid } = order;
      const known = followed.get(bookingUuid);
      if (known) return known;
      const found = findOut(order).finally(() => {
        if (followed.get(bookingUuid) === found) followed.delete(bookingUuid);
      });
      followed.set(bookingUuid, found);
      return found;
    },

    /** It is sent off anew: what is being found out says nothing of that. */
    startAnew: (bookingUuid: string): void => void followed.delete(bookingUuid),
  };
}

export type Follow = ReturnType<typeof createFollowing>["follow"];
