/** Finds out what became of orders that were sent off. */
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { readAgain } from "@/queries/readOutcome";

import type { Attempts } from "./createAttempts";
import { getEndOfWork, isBookingToCome, isStayOver, mayBeTaken, openOrders } from "./openOrders";
import type { Found, Known, Order, Send } from "./outcome";
import { isRefusal, PaymentUnclear } from "./PaymentRefusal";
import { inTime, readToEnd, type Look } from "./readOrder";

/**
 * How to tell the server what a vendor has approved of an order that reads unpaid, should there be anything. Rejects while
 * the vendor can't be asked.
 * @param isAtWork the server may still be at work on a payment of the order: then only that same one is told again
 */
export type FindUnsent = (booking: TunnelBookingDTO, isAtWork: boolean) => Promise<Send | undefined>;

export function createFollowing(attempts: Attempts, look: Look, findUnsent: FindUnsent) {
  const { approved } = attempts;
  const followed = new Map<string, Promise<Known>>();

  /** Another order of the stay has taken its place. */
  async function isReplaced(order: Order): Promise<boolean> {
    const others = openOrders.listRivals(order);
    const found = await Promise.all(others.map(attempts.readSettled));
    return (
      found.some(({ standing }) => standing !== "unpaid" && standing !== "over") ||
      openOrders.listRivals(order).some(isBookingToCome) ||
      openOrders.find(order.bookingUuid)?.isReplaced === true
    );
  }

  /**
   * What a vendor has approved and the server may not know: in this launch, or in one that was ended in the middle. Of a paid
   * order it knows, though its booking may read unpaid for a while, and would refuse to hear it twice. All else waits until
   * no other payment of the stay can come through.
   */
  async function findApproved(
    order: Order,
    { standing, booking }: Found,
    isAtWork: boolean,
  ): Promise<Send | undefined> {
    const { bookingUuid } = order;
    const open = openOrders.find(bookingUuid);
    // What is over may have been booked, and cancelled since.
    if (open?.isPaid || open?.isReplaced || open?.isSetAside || standing === "over") return undefined;
    if (open && isStayOver(open)) return undefined;
    const known = approved.get(bookingUuid);
    if (known && attempts.isTold(known)) return (await isReplaced(order)) ? undefined : known;
    if (standing !== "unpaid" || !booking || (known && isAtWork)) return undefined;
    const send =
      known ??
      (await inTime(findUnsent(booking, isAtWork)).catch(() => {
        throw new PaymentUnclear();
      }));
    if (!send || (await isReplaced(order))) return undefined;
    approved.set(bookingUuid, send);
    // Its bank may just have told the server, too.
    if (!known) openOrders.change(bookingUuid, { awaitedSince: Date.now() });
    return send;
  }

  async function findOut(order: Order): Promise<Known> {
    const { bookingUuid } = order;
    // Before the wait: the next request may begin as soon as that is over.
    const count = attempts.countRequests();
    await inTime(attempts.whenEnded(bookingUuid));
    const open = openOrders.find(bookingUuid);
    const endOfWork = open ? getEndOfWork(open) : 0;
    const mayFollow = performance.now() < endOfWork;
    const read = () => look(bookingUuid);
    let found = await read();
    let send = await findApproved(order, found, open !== undefined && mayBeTaken(open));
    if (mayFollow && !send) {
      found = await readToEnd(read, endOfWork);
      // The guest may have come back from the bank meanwhile.
      send = await findApproved(order, found, false);
    }
    // What was sent meanwhile, for it or another order of its stay, may have changed everything.
    if (attempts.countRequests() !== count) return findOut(order);
    // So may its guest, who has gone on with another stay or come back to this one.
    if (openOrders.find(bookingUuid)?.isSetAside !== open?.isSetAside) return findOut(order);
    const { standing } = found;
    if (standing === "booked" || standing === "hidden" || standing === "awaitsCode") return found;
    const awaitedSince = openOrders.find(bookingUuid)?.awaitedSince;
    if (!send && standing === "unpaid" && awaitedSince !== undefined) {
      // Its guest was at a bank again meanwhile.
      if (awaitedSince !== open?.awaitedSince) return findOut(order);
      // No bank has told the server of a payment.
      openOrders.change(bookingUuid, { awaitedSince: undefined });
    }
    if (!send) {
      const isToCome = standing === "unpaid" && open && isBookingToCome(open);
      return isToCome ? { ...found, standing: "authorized" } : found;
    }

    const outcome = await attempts.sendAgain(order, send);
    if (outcome.kind === "failed") {
      const { failure } = outcome;
      return isRefusal(failure) ? { standing: "refused", order, failure } : { standing: "unclear", failure };
    }
    if (outcome.kind !== "booked") return { standing: "closed" };
    const paid = await readAgain(read).catch(() => found);
    if (paid.standing === "awaitsCode") return paid;
    return { standing: "booked", booking: paid.booking ?? found.booking };
  }

  /**
   * What is known of an order, by all that is held of it: the request that still runs, what its vendor has approved, and its
   * booking. Asked for twice at a time, it is found out once.
   */
  return function follow(order: Order): Promise<Known> {
    const { bookingUuid } = order;
    const found =
      followed.get(bookingUuid) ??
      findOut(order)
        .catch((failure: unknown): Known => ({ standing: "unclear", failure }))
        .finally(() => followed.delete(bookingUuid));
    followed.set(bookingUuid, found);
    return found;
  };
}

export type Follow = ReturnType<typeof createFollowing>;
