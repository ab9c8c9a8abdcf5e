/** Sends orders off, and finds out where that has led when it fails. */
import { isSureRefusal } from "@/errors/getFailureKind";
import { readAgain, READINGS_AFTER_FAILURE } from "@/queries/readOutcome";
import type { OpenOrder } from "@/stores/useOpenOrdersStore";

import { awaitsCode } from "./awaitsCode";
import { getEndOfWork, openOrders } from "./openOrders";
import { toOutcome, type Attempt, type AttemptEnd, type Order, type Outcome, type Send } from "./outcome";
import { isRefusal, PaymentRefusal, PaymentUnclear, FinalRefusal } from "./PaymentRefusal";
import { inTime, readOrder, readToEnd, type Found, type ReadBooking } from "./readOrder";

export function createAttempts(readBooking: ReadBooking) {
  /** What a vendor has approved, and the server may not know. */
  const approved = new Map<string, Send>();
  /** The server may be at work on these. */
  const told = new WeakSet<Send>();
  const running = new Map<string, Promise<unknown>>();

  function forget(bookingUuid: string): void {
    approved.delete(bookingUuid);
    openOrders.drop(bookingUuid);
  }

  /** Once the server has answered it knows: told again, it would refuse a payment that stands. */
  async function tellServer(bookingUuid: string, send: Send): Promise<AttemptEnd> {
    told.add(send);
    const end = await send();
    // Something newer may have been approved meanwhile.
    if (approved.get(bookingUuid) === send) approved.delete(bookingUuid);
    return end;
  }

  /**
   * After a failure the booking has the last word. Where it can't be read, only the server's own no is believed; without a
   * no, the server may still be at work. Its no to a request that was sent again says nothing of the first one, on which it
   * may be at work for a while.
   */
  async function settle(order: Order, error: unknown, isOver: boolean): Promise<Outcome> {
    const { bookingUuid } = order;
    const isAnswered = isRefusal(error);
    const open = openOrders.find(bookingUuid);
    const endOfWork = open ? getEndOfWork(open) : 0;
    const isAtWork = performance.now() < endOfWork;
    const read = async (readings = 1): Promise<Found> => {
      const found = await readOrder(() => readBooking(bookingUuid), readings);
      // Of an order that was paid before, this was the code, and it is asked for again.
      const isNewlyPaid = !open?.isPaid && awaitsCode(open, found.booking);
      return isNewlyPaid ? { ...found, standing: "awaitsCode" } : found;
    };
    const readRefused = async () => (isAtWork ? readToEnd(await read(), read, endOfWork) : read());
    const found = isAnswered ? readRefused() : inTime(readAgain(() => read(READINGS_AFTER_FAILURE)));
    const isBelieved = isOver && !isAtWork;
    const { standing, booking } = await found.catch((unclear: unknown): Found => {
      if (isBelieved) return { standing: "hidden" };
      throw unclear;
    });
    if (standing === "booked" || standing === "awaitsCode") {
      return { kind: "booked", order, marking: booking?.marking };
    }
    if (standing === "hidden" && !isBelieved) throw new PaymentUnclear();
    if (standing !== "authorized") {
      if (isAnswered) openOrders.change(bookingUuid, { isUnanswered: false });
      // What the vendor has approved and the server doesn't want is over, too: it would say the same again.
      if (isOver || (approved.has(bookingUuid) && isSureRefusal(error))) forget(bookingUuid);
      if (error instanceof PaymentRefusal) approved.delete(bookingUuid);
    }
    // Whoever said no, the money is held.
    const isFailed = isAnswered && standing !== "authorized";
    return { kind: "failed", failure: isFailed ? error : new PaymentUnclear() };
  }

  /**
   * Waits for a request, and finds out where it has led when it fails.
   * @param before the order as it was kept when the request began, if it was
   */
  async function conclude(
    order: Order,
    before: OpenOrder | undefined,
    request: Promise<AttemptEnd>,
    isFree = false,
  ): Promise<Outcome> {
    const { bookingUuid } = order;
    try {
      const end = await request;
      openOrders.change(bookingUuid, { isUnanswered: false });
      if (!before && typeof end === "object" && end.isUnsent) openOrders.drop(bookingUuid);
      return toOutcome(order, end);
    } catch (error) {
      // Told by two at once, the server has taken it from the other.
      if (!before?.isPaid && openOrders.find(bookingUuid)?.isPaid) return { kind: "booked", order };
      const isAnswered = isRefusal(error);
      const isDone = isAnswered && !(error instanceof PaymentRefusal && error.isDoubtful);
      // A refusal is the answer once the booking agrees. The server is at work on what was sent before, if on anything.
      const endedBefore = before?.isUnanswered ? before.endedAt : 0;
      openOrders.change(bookingUuid, { isUnanswered: true, endedAt: isDone ? endedBefore : Date.now() });
      return settle(order, error, error instanceof FinalRefusal || (isFree && isAnswered));
    }
  }

  /** Before anybody else hears of the outcome: from then on nothing more is charged for the order. */
  async function notePaid(order: Order, isFree: boolean, end: Promise<Outcome>): Promise<Outcome> {
    const outcome = await end;
    if (outcome.kind === "booked" && !isFree) {
      openOrders.change(order.bookingUuid, { isPaid: true, isUnanswered: false });
    }
    return outcome;
  }

  return {
    approved,
    isTold: (send: Send): boolean => told.has(send),
    forget,

    isRunning: (bookingUuid: string): boolean => running.has(bookingUuid),
    whenEnded: async (bookingUuid: string): Promise<void> => void (await running.get(bookingUuid)),

    /** @param isFree nothing is charged: any refusal is the end of it */
    async run(
      order: Order,
      attempt: (attempt: Attempt) => Promise<AttemptEnd>,
      { isFree = false } = {},
    ): Promise<Outcome> {
      const { bookingUuid } = order;
      const before = openOrders.find(bookingUuid);
      openOrders.keep(order, { isFree });
      const request = attempt({
        async finish(send) {
          approved.set(bookingUuid, send);
          return tellServer(bookingUuid, send);
        },
      });
      const run = notePaid(order, isFree, conclude(order, before, request, isFree));
      running.set(
        bookingUuid,
        run.catch(() => undefined),
      );
      try {
        return await run;
      } finally {
        running.delete(bookingUuid);
      }
    },

    /** What was approved before. Nothing new is charged by it. */
    async sendAgain(order: Order, send: Send): Promise<Outcome> {
      const { bookingUuid } = order;
      const before = openOrders.find(bookingUuid);
      openOrders.change(bookingUuid, { isUnanswered: true, endedAt: undefined });
      return notePaid(order, false, conclude(order, before, tellServer(bookingUuid, send)));
    },
  };
}

export type Attempts = ReturnType<typeof createAttempts>;
