/**
 * The orders that are being paid or confirmed, by booking, whichever provider takes the money.
 *
 * A lost answer may hide a booking. So each order is remembered before it is sent off, and as long as its guest hasn't seen
 * the outcome the server is asked before anything new is charged, or the same stay confirmed. What a vendor has approved is
 * sent again, never paid anew. All this belongs to the order: forms come and go.
 */
import { createStore } from "zustand";

import { isHttpFailure } from "@/api/clients";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { ParentOfferType } from "@/api/schemas/enums";
import { getStanding, type Standing } from "@/constants/bookingMarkings";
import { getFailureKind } from "@/errors/getFailureKind";
import { getZelmorErrorCode } from "@/errors/getZelmorErrorCode";
import { readAgain, READINGS_AFTER_FAILURE, readOutcome } from "@/queries/readOutcome";
import type { OpenOrder, Stay } from "@/stores/useOpenOrdersStore";

import { isSameStay, mayBeAtWork, openOrders } from "./openOrders";
import { isRefusal, PaymentRefusal, PaymentUnclear, ServerRefusal } from "./PaymentRefusal";
import { toStay } from "./toOrder";

export interface Order {
  bookingUuid: string;
  offerType: ParentOfferType;
  /** Unknown of orders that an earlier version kept. */
  stay?: Stay;
}

/** Where an attempt has led; neither of the two when the guest closed it. */
export interface Outcome {
  /** The booking that stands, this one or an earlier one: its confirmation is next. */
  booked?: Order;
  /** Why it didn't lead there. */
  failure?: unknown;
  /** What the booking said when it was read after a failure. */
  marking?: string;
}

export interface PaymentState extends Outcome {
  isPaying: boolean;
  /** The payment goes on elsewhere, in a bank's app or on its page, by this method. */
  waitsFor?: string;
}

/**
 * "closed": nothing is under way here any more, and the guest knows it. A failure is told as it is; `isUnsent`: it came
 * before anything could be charged.
 */
export type AttemptEnd = "paid" | "closed" | { failure: unknown; isUnsent?: boolean };

export type Send = () => Promise<AttemptEnd>;

export interface Attempt {
  /** Hands the server what the vendor has confirmed: now, and again before anything else is paid. */
  finish(send: Send): Promise<AttemptEnd>;
}

interface Surroundings {
  readBooking: (bookingUuid: string) => Promise<TunnelBookingDTO>;
  /**
   * How to tell the server what a vendor has approved of an order that reads unpaid, should there be anything. Rejects while
   * the vendor can't be asked.
   */
  findUnsent: (booking: TunnelBookingDTO) => Promise<Send | undefined>;
  /** Something was tried for the order, and this is what came of it. Its guest may have left. */
  onEnd: (order: Order, outcome: Outcome) => void;
}

const IDLE: PaymentState = { isPaying: false };

/** What was sent again has led to something else than a payment: the guest decides what comes next. */
export class SentAgain {
  constructor(readonly outcome: Outcome) {}
}

function toOutcome(order: Order, end: AttemptEnd): Outcome {
  if (end === "paid") return { booked: order };
  return end === "closed" ? {} : { failure: end.failure };
}

/** What is known of an order that was sent off. */
export interface Found {
  /** "hidden": the server refuses to show the booking. "unclear": nobody can tell yet, because of the failure. */
  standing: Standing | "hidden" | "unclear";
  booking?: TunnelBookingDTO;
  failure?: unknown;
}

/** A guest waits for the answer, and asking again harms nobody. */
const LONGEST_WAIT = 20_000;

async function inTime<Value>(answer: Promise<Value>): Promise<Value> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new PaymentUnclear()), LONGEST_WAIT);
  });
  try {
    return await Promise.race([answer, limit]);
  } finally {
    clearTimeout(timer);
  }
}

/** That is what was asked for. */
const ALREADY_CONFIRMED = "17002";

const isAlreadyConfirmed = (error: unknown): boolean =>
  getZelmorErrorCode(error)?.errorTag.additionalData.errorCode === ALREADY_CONFIRMED;

const isOfSameStay = (order: Order, other: Order): boolean =>
  order.bookingUuid === other.bookingUuid || isSameStay(order.stay, other.stay);

/** A server in trouble isn't believed about money, whatever its code says: the guest might pay a second time. */
const isLastWord = (error: unknown) =>
  getFailureKind(error) === "refused" && isHttpFailure(error) && (error.response?.status ?? 500) < 500;

const isGone = (error: unknown) => isHttpFailure(error) && error.response?.status === 404;

export function createPayments({ readBooking, findUnsent, onEnd }: Surroundings) {
  const store = createStore<Readonly<Record<string, PaymentState>>>(() => ({}));
  const confirmed = new Map<string, Send>();
  const running = new Map<string, Promise<unknown>>();
  const followed = new Map<string, Promise<Found>>();

  const getPayment = (bookingUuid: string): PaymentState => store.getState()[bookingUuid] ?? IDLE;
  const setPayment = (bookingUuid: string, payment: PaymentState) =>
    store.setState({ [bookingUuid]: { waitsFor: getPayment(bookingUuid).waitsFor, ...payment } });

  /** Whoever returns to its checkout is led to the confirmation. */
  function setBooked(order: Order): void {
    const { bookingUuid } = order;
    if (!getPayment(bookingUuid).booked) setPayment(bookingUuid, { isPaying: false, booked: order });
  }

  const isOpen = (bookingUuid: string) => openOrders.find(bookingUuid) !== undefined;

  /** @param readings as long as it doesn't stand; without it as many as a waiting guest bears */
  async function read(bookingUuid: string, readings?: number): Promise<Found> {
    try {
      const booking = await readOutcome(() => inTime(readBooking(bookingUuid)), { readings });
      return { standing: getStanding(booking.marking), booking };
    } catch (error) {
      if (isGone(error)) return { standing: "over" };
      if (getFailureKind(error) === "refused") return { standing: "hidden" };
      throw new PaymentUnclear();
    }
  }

  function forget(bookingUuid: string): void {
    confirmed.delete(bookingUuid);
    openOrders.drop(bookingUuid);
  }

  /**
   * After a failure the booking has the last word. Where it can't be read, only the server's own no is believed; without a
   * no, the server may still be at work.
   */
  async function settle(
    order: Order,
    error: unknown,
    isOver = error instanceof ServerRefusal,
  ): Promise<Outcome> {
    const { bookingUuid } = order;
    const isAnswered = isRefusal(error);
    const found = isAnswered
      ? read(bookingUuid, 1)
      : inTime(readAgain(() => read(bookingUuid, READINGS_AFTER_FAILURE)));
    const { standing, booking } = await found.catch((unclear: unknown): Found => {
      if (isOver) return { standing: "hidden" };
      throw unclear;
    });
    if (standing === "booked") return { booked: order, marking: booking?.marking };
    if (standing === "hidden" && !isOver) throw new PaymentUnclear();
    if (standing !== "authorized") {
      // What the vendor has approved and the server doesn't want is over, too: it would say the same again.
      if (isOver || (confirmed.has(bookingUuid) && isLastWord(error))) forget(bookingUuid);
      if (error instanceof PaymentRefusal) confirmed.delete(bookingUuid);
    }
    return { failure: isAnswered ? error : new PaymentUnclear() };
  }

  /** What a vendor has approved and the server may not know: in this launch, or in one that was ended in the middle. */
  async function findApproved(bookingUuid: string, { standing, booking }: Found): Promise<Send | undefined> {
    const known = confirmed.get(bookingUuid);
    if (known || standing !== "unpaid" || !booking) return known;
    const send = await inTime(findUnsent(booking)).catch(() => {
      throw new PaymentUnclear();
    });
    if (send) confirmed.set(bookingUuid, send);
    return send;
  }

  async function findOut(order: Order): Promise<Found> {
    const { bookingUuid } = order;
    await inTime(running.get(bookingUuid) ?? Promise.resolve());
    const open = openOrders.find(bookingUuid);
    const isAtWork = !confirmed.has(bookingUuid) && !!open && mayBeAtWork(open);
    const found = await read(bookingUuid, isAtWork ? undefined : 1);
    const send = await findApproved(bookingUuid, found);
    if (found.standing === "booked" || found.standing === "hidden" || !send) return found;
    const outcome = await send().then(
      (end) => toOutcome(order, end),
      (error: unknown) => settle(order, error),
    );
    if (outcome.booked) {
      const { booking = found.booking } = await read(bookingUuid, 1).catch(() => found);
      return { standing: "booked", booking };
    }
    if (outcome.failure === undefined) confirmed.delete(bookingUuid);
    throw new SentAgain(outcome);
  }

  /**
   * What is known of an order, by all that is held of it: the request that still runs, what its vendor has approved, and
   * its booking. Rejects while nobody can tell. Asked for twice at a time, it is found out once.
   */
  function follow(order: Order): Promise<Found> {
    const { bookingUuid } = order;
    const known = followed.get(bookingUuid);
    if (known) return known;
    const found = findOut(order).finally(() => {
      if (followed.get(bookingUuid) === found) followed.delete(bookingUuid);
    });
    followed.set(bookingUuid, found);
    return found;
  }

  /** What earlier orders mean for one that is to go on; nothing when they don't stand in its way. */
  async function findEarlier(order: Order, before: readonly OpenOrder[]): Promise<Outcome | undefined> {
    const found = await Promise.all(
      before.map(async (open) => {
        const known = await follow(open).catch((failure: unknown): Found => ({
          standing: "unclear",
          failure,
        }));
        const stay = open.stay ?? (known.booking && toStay(known.booking));
        return { ...known, open, isSame: isOfSameStay(order, { ...open, stay }) };
      }),
    );
    const find = (wanted: Found["standing"], wantsSame: boolean) =>
      found.find(({ standing, isSame }) => standing === wanted && isSame === wantsSame);

    const booked = find("booked", true);
    if (booked) return { booked: booked.open };
    // The guest hears of it first: they may have taken this stay for that one, and want no second.
    if (find("booked", false)) return {};
    const unclear = find("unclear", true) ?? find("unclear", false);
    if (unclear) {
      return unclear.failure instanceof SentAgain ? unclear.failure.outcome : { failure: unclear.failure };
    }
    if (find("hidden", true)) return { failure: new PaymentUnclear() };
    if (find("authorized", true)) {
      return { failure: new PaymentRefusal("error.booking.payment_already_authorized") };
    }
    for (const { open, standing } of found) if (standing === "over") openOrders.drop(open.bookingUuid);
    return undefined;
  }

  /** Goes on with an order as soon as the earlier ones are accounted for: where money is taken all, else those of its stay. */
  async function afterEarlier(
    order: Order,
    { isFree }: { isFree: boolean },
    goOn: () => Promise<Outcome>,
  ): Promise<Outcome> {
    const list = () =>
      openOrders.listBefore(order).filter((open) => !isFree || !open.stay || isOfSameStay(order, open));
    for (;;) {
      const before = list();
      const earlier = await findEarlier(order, before);
      if (earlier) return earlier;
      // Another checkout may have sent off its order meanwhile.
      if (list().every((open) => before.includes(open))) return goOn();
    }
  }

  /** @param isFree nothing is charged: any refusal is the end of it */
  async function begin(
    order: Order,
    attempt: (attempt: Attempt) => Promise<AttemptEnd>,
    isFree = false,
  ): Promise<Outcome> {
    const { bookingUuid } = order;
    const wasOpen = isOpen(bookingUuid);
    openOrders.keep(order, { isFree });
    followed.delete(bookingUuid);
    const run = attempt({
      async finish(send) {
        confirmed.set(bookingUuid, send);
        return send();
      },
    }).then(
      (end) => {
        openOrders.change(bookingUuid, { isUnanswered: false });
        if (!wasOpen && typeof end === "object" && end.isUnsent) openOrders.drop(bookingUuid);
        return toOutcome(order, end);
      },
      (error: unknown) => {
        if (isRefusal(error)) openOrders.change(bookingUuid, { isUnanswered: false });
        return settle(order, error, error instanceof ServerRefusal || (isFree && isRefusal(error)));
      },
    );
    running.set(
      bookingUuid,
      run.catch(() => undefined),
    );
    try {
      return await run;
    } finally {
      running.delete(bookingUuid);
    }
  }

  /** One step at a time for each booking: a second tap does nothing, and has no outcome. */
  async function take(order: Order, step: () => Promise<Outcome>): Promise<Outcome | undefined> {
    const { isPaying, booked } = getPayment(order.bookingUuid);
    if (isPaying) return undefined;
    if (booked) return { booked };
    setPayment(order.bookingUuid, { isPaying: true });
    const outcome = await step().catch((failure: unknown): Outcome => ({ failure }));
    setPayment(order.bookingUuid, { isPaying: false, ...outcome });
    onEnd(order, outcome);
    return outcome;
  }

  const whenIdle = (bookingUuid: string) =>
    new Promise<void>((resolve) => {
      const look = () => {
        if (getPayment(bookingUuid).isPaying) return;
        stop();
        resolve();
      };
      const stop = store.subscribe(look);
      look();
    });

  return {
    getState: store.getState,
    subscribe: store.subscribe,
    getInitialState: store.getInitialState,
    getPayment,
    follow,
    /** A request for it is under way. */
    isSentOff: (bookingUuid: string): boolean => running.has(bookingUuid),

    pay: (order: Order, attempt: (attempt: Attempt) => Promise<AttemptEnd>): Promise<Outcome | undefined> =>
      take(order, () => afterEarlier(order, { isFree: false }, () => begin(order, attempt))),

    /** An order with nothing to pay online. */
    confirm(order: Order, send: () => Promise<unknown>): Promise<Outcome | undefined> {
      const attempt = async (): Promise<AttemptEnd> => {
        try {
          await send();
        } catch (error) {
          if (!isAlreadyConfirmed(error)) throw error;
        }
        return "paid";
      };
      return take(order, () => afterEarlier(order, { isFree: true }, () => begin(order, attempt, true)));
    },

    /** Before an order is changed: whether it, or another one of its stay, is booked after all. */
    findBooked: (order: Order): Promise<Outcome | undefined> =>
      take(order, () => afterEarlier(order, { isFree: true }, async () => ({}))),

    /** Before a vendor's own page opens, with which nothing is charged yet: whether nothing stands in the way. */
    async check(order: Order, prepare?: () => Promise<void>): Promise<boolean> {
      const outcome = await take(order, () =>
        afterEarlier(order, { isFree: false }, async () => {
          await prepare?.();
          return {};
        }),
      );
      return outcome !== undefined && !outcome.booked && outcome.failure === undefined;
    },

    /**
     * What a vendor has confirmed outside an attempt, after its own page or another app. It is sent at once: a phone that
     * is just back from another app often fails at its first request, and no reading may stand in the way.
     */
    async finish(order: Order, send: Send): Promise<Outcome | undefined> {
      const { bookingUuid } = order;
      confirmed.set(bookingUuid, send);
      openOrders.keep(order);
      await whenIdle(bookingUuid);
      // The step that ran may have sent it already.
      if (confirmed.get(bookingUuid) !== send) return getPayment(bookingUuid);
      return take(order, () => begin(order, ({ finish }) => finish(send)));
    },

    waitFor: (bookingUuid: string, waitsFor: string | undefined): void =>
      setPayment(bookingUuid, { ...getPayment(bookingUuid), waitsFor }),

    fail({ bookingUuid }: Order, failure: unknown): void {
      if (!getPayment(bookingUuid).isPaying) setPayment(bookingUuid, { isPaying: false, failure });
    },

    /** A payment of this booking has begun, and nobody has seen its outcome. */
    isOpen,

    forget,

    setBooked,

    /** The guest sees the confirmation. */
    close(order: Order): void {
      forget(order.bookingUuid);
      setBooked(order);
    },
  };
}

export type Payments = ReturnType<typeof createPayments>;
