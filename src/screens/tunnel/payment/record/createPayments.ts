/**
 * The payments under way, by booking, whichever provider takes the money.
 *
 * A lost answer may hide a payment. So each is remembered before it begins, and as long as nobody has seen its outcome the
 * server is asked before anything new is charged. What a vendor has confirmed is sent again, never paid anew. All this
 * belongs to the booking: forms come and go.
 */
import { createStore } from "zustand";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { ParentOfferType } from "@/api/schemas/enums";
import { getFailureKind } from "@/errors/getFailureKind";
import type { Stay } from "@/stores/useOpenOrdersStore";

import { PaymentRefusal, PaymentUnclear, ServerRefusal } from "./PaymentRefusal";
import { getStanding, type Standing } from "./standing";

export interface Order {
  bookingUuid: string;
  offerType: ParentOfferType;
  /** Unknown of orders that an earlier version kept. */
  stay?: Stay;
}

export type Booking = Pick<TunnelBookingDTO, "marking" | "checkinDate"> & { hotel: { id: number } };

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

type Send = () => Promise<AttemptEnd>;

export interface Attempt {
  /** Hands the server what the vendor has confirmed: now, and again before anything else is paid. */
  finish(send: Send): Promise<AttemptEnd>;
}

interface Surroundings {
  /** Rejects when the booking can't be read; nothing when there is none. */
  readBooking: (bookingUuid: string) => Promise<Booking | undefined>;
  /** Survives a restart. */
  record: {
    /** The open payments of this guest, and in any case that of the booking at hand. */
    list: (bookingUuid?: string) => readonly Order[];
    keep: (order: Order) => void;
    drop: (bookingUuid: string) => void;
  };
}

const IDLE: PaymentState = { isPaying: false };

/** What was sent again has led to something else than a payment: the guest decides what comes next. */
class SentAgain {
  constructor(readonly outcome: Outcome) {}
}

function toOutcome(order: Order, end: AttemptEnd): Outcome {
  if (end === "paid") return { booked: order };
  return end === "closed" ? {} : { failure: end.failure };
}

interface Found {
  /** "hidden": the server refuses to show the booking. */
  standing: Standing | "hidden";
  booking?: Booking;
}

export function createPayments({ readBooking, record }: Surroundings) {
  const store = createStore<Readonly<Record<string, PaymentState>>>(() => ({}));
  const confirmed = new Map<string, Send>();
  const running = new Map<string, Promise<unknown>>();

  const getPayment = (bookingUuid: string): PaymentState => store.getState()[bookingUuid] ?? IDLE;
  const setPayment = (bookingUuid: string, payment: PaymentState) =>
    store.setState({ [bookingUuid]: { waitsFor: getPayment(bookingUuid).waitsFor, ...payment } });

  const isOpen = (bookingUuid: string) =>
    record.list(bookingUuid).some((order) => order.bookingUuid === bookingUuid);

  async function read(bookingUuid: string): Promise<Found> {
    try {
      const booking = await readBooking(bookingUuid);
      return { standing: booking ? getStanding(booking.marking) : "over", booking };
    } catch (error) {
      if (getFailureKind(error) === "refused") return { standing: "hidden" };
      throw new PaymentUnclear();
    }
  }

  function forget(bookingUuid: string): void {
    confirmed.delete(bookingUuid);
    record.drop(bookingUuid);
  }

  /** After a failure the booking has the last word. Where it can't be read, only the server's own no is believed. */
  async function settle(order: Order, error: unknown): Promise<Outcome> {
    const { bookingUuid } = order;
    const isOver = error instanceof ServerRefusal;
    const { standing, booking } = await read(bookingUuid).catch((unclear: unknown): Found => {
      if (isOver) return { standing: "hidden" };
      throw unclear;
    });
    if (standing === "booked") return { booked: order, marking: booking?.marking };
    if (standing === "hidden" && !isOver) throw new PaymentUnclear();
    if (standing !== "authorized") {
      // What the vendor has approved and the server doesn't want is over, too: it would say the same again.
      if (isOver || (confirmed.has(bookingUuid) && getFailureKind(error) === "refused")) forget(bookingUuid);
      if (error instanceof PaymentRefusal) confirmed.delete(bookingUuid);
    }
    return { failure: error };
  }

  /** What became of a payment that began earlier. */
  async function follow(order: Order, isCurrent: boolean): Promise<Found> {
    const { bookingUuid } = order;
    await running.get(bookingUuid);
    const found = await read(bookingUuid);
    if (found.standing === "hidden" && isCurrent) throw new PaymentUnclear();
    const send = confirmed.get(bookingUuid);
    if (found.standing === "booked" || found.standing === "hidden" || !send) return found;
    const outcome = await send().then(
      (end) => toOutcome(order, end),
      (error: unknown) => settle(order, error),
    );
    if (outcome.booked) return { ...found, standing: "booked" };
    if (outcome.failure === undefined) confirmed.delete(bookingUuid);
    throw new SentAgain(outcome);
  }

  /** The booking for which this guest has paid without having seen it. Rejects while nobody can tell. */
  async function findBooked(current?: Order): Promise<Order | undefined> {
    const open = record.list(current?.bookingUuid);
    const found = await Promise.all(
      open.map(async (order) => ({
        order,
        ...(await follow(order, order.bookingUuid === current?.bookingUuid)),
      })),
    );
    const booked = found.find(({ standing }) => standing === "booked");
    if (booked) return booked.order;
    for (const { order, standing } of found) if (standing === "over") record.drop(order.bookingUuid);

    const held = found.filter(({ standing }) => standing === "authorized");
    if (current && held.length > 0) {
      const wanted = (await read(current.bookingUuid)).booking;
      const isSameStay = held.some(
        ({ booking }) =>
          booking?.hotel.id === wanted?.hotel.id && booking?.checkinDate === wanted?.checkinDate,
      );
      if (isSameStay) throw new PaymentRefusal("error.booking.payment_already_authorized");
    }
    return undefined;
  }

  /** What earlier payments mean for a new one; nothing when they don't concern it. */
  async function findEarlier(order: Order): Promise<Outcome | undefined> {
    try {
      const booked = await findBooked(order);
      return booked && { booked };
    } catch (failure) {
      return failure instanceof SentAgain ? failure.outcome : { failure };
    }
  }

  async function begin(order: Order, attempt: (attempt: Attempt) => Promise<AttemptEnd>): Promise<Outcome> {
    const { bookingUuid } = order;
    const wasOpen = isOpen(bookingUuid);
    record.keep(order);
    const run = attempt({
      async finish(send) {
        confirmed.set(bookingUuid, send);
        return send();
      },
    }).then(
      (end) => {
        if (!wasOpen && typeof end === "object" && end.isUnsent) record.drop(bookingUuid);
        return toOutcome(order, end);
      },
      (error: unknown) => settle(order, error),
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
    findBooked,

    pay: (order: Order, attempt: (attempt: Attempt) => Promise<AttemptEnd>): Promise<Outcome | undefined> =>
      take(order, async () => (await findEarlier(order)) ?? begin(order, attempt)),

    /** Before a vendor's own page opens, with which nothing is charged yet: whether nothing stands in the way. */
    async check(order: Order, prepare?: () => Promise<void>): Promise<boolean> {
      const outcome = await take(order, async () => {
        const earlier = await findEarlier(order);
        if (!earlier) await prepare?.();
        return earlier ?? {};
      });
      return outcome !== undefined && !outcome.booked && outcome.failure === undefined;
    },

    /**
     * What a vendor has confirmed outside an attempt, after its own page or another app. It is sent at once: a phone that
     * is just back from another app often fails at its first request, and no reading may stand in the way.
     */
    async finish(order: Order, send: Send): Promise<Outcome | undefined> {
      const { bookingUuid } = order;
      confirmed.set(bookingUuid, send);
      record.keep(order);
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

    /** The guest sees the confirmation. */
    close(bookingUuid: string): void {
      forget(bookingUuid);
      const states = Object.entries(store.getState());
      store.setState(
        Object.fromEntries(states.filter(([, { booked }]) => booked?.bookingUuid !== bookingUuid)),
        true,
      );
    },
  };
}

export type Payments = ReturnType<typeof createPayments>;
