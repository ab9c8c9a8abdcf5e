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

import { PaymentRefusal, PaymentUnclear } from "./PaymentRefusal";
import { getStanding, type Standing } from "./standing";

export interface Order {
  bookingUuid: string;
  offerType: ParentOfferType;
  /** Unknown of orders that an earlier version kept. */
  stay?: Stay;
}

export type Booking = Pick<TunnelBookingDTO, "marking" | "checkinDate"> & { hotel: { id: number } };

export interface PaymentState {
  isPaying: boolean;
  /** The booking that stands, this one or an earlier one: its confirmation is next. */
  booked?: Order;
  /** The payment goes on elsewhere, in a bank's app or on its page, by this method. */
  waitsFor?: string;
  /** Why the last attempt didn't lead there. */
  failure?: unknown;
}

/** "closed": nothing is under way here any more, and the guest knows it. A failure is told as it is. */
export type AttemptEnd = "paid" | "closed" | { failure: unknown };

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
  constructor(readonly end: AttemptEnd) {}
}

function toState(order: Order, end: AttemptEnd): PaymentState {
  if (end === "paid") return { isPaying: false, booked: order };
  return end === "closed" ? IDLE : { isPaying: false, failure: end.failure };
}

const isRefusal = (error: unknown): boolean =>
  error instanceof PaymentRefusal || getFailureKind(error) === "refused";

export function createPayments({ readBooking, record }: Surroundings) {
  const store = createStore<Readonly<Record<string, PaymentState>>>(() => ({}));
  const confirmed = new Map<string, Send>();
  const running = new Map<string, Promise<unknown>>();

  const getPayment = (bookingUuid: string): PaymentState => store.getState()[bookingUuid] ?? IDLE;
  const setPayment = (bookingUuid: string, payment: PaymentState) =>
    store.setState({ [bookingUuid]: { waitsFor: getPayment(bookingUuid).waitsFor, ...payment } });

  async function read(bookingUuid: string): Promise<{ standing: Standing; booking?: Booking }> {
    let booking;
    try {
      booking = await readBooking(bookingUuid);
    } catch {
      throw new PaymentUnclear();
    }
    return { standing: booking ? getStanding(booking.marking) : "over", booking };
  }

  /** After a failure the booking has the last word. */
  async function settle(bookingUuid: string, error: unknown): Promise<"paid"> {
    const { standing } = await read(bookingUuid);
    if (standing === "booked") return "paid";
    if (standing !== "authorized" && isRefusal(error)) confirmed.delete(bookingUuid);
    throw error;
  }

  /** What became of a payment that began earlier. */
  async function follow({ bookingUuid }: Order) {
    await running.get(bookingUuid);
    const found = await read(bookingUuid);
    const send = confirmed.get(bookingUuid);
    if (found.standing === "booked" || !send) return found;
    const end = await send().catch((error: unknown) => settle(bookingUuid, error));
    if (end === "paid") return { ...found, standing: "booked" as const };
    confirmed.delete(bookingUuid);
    throw new SentAgain(end);
  }

  /** The booking for which this guest has paid without having seen it. Rejects while nobody can tell. */
  async function findBooked(current?: Order): Promise<Order | undefined> {
    const open = record.list(current?.bookingUuid);
    const found = await Promise.all(open.map(async (order) => ({ order, ...(await follow(order)) })));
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

  async function begin(order: Order, attempt: (attempt: Attempt) => Promise<AttemptEnd>) {
    const { bookingUuid } = order;
    record.keep(order);
    const run = attempt({
      async finish(send) {
        confirmed.set(bookingUuid, send);
        return send();
      },
    }).catch((error: unknown) => settle(bookingUuid, error));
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

  /** One attempt at a time for each booking; a second tap does nothing. */
  async function pay(order: Order, attempt: (attempt: Attempt) => Promise<AttemptEnd>): Promise<void> {
    const { isPaying, booked } = getPayment(order.bookingUuid);
    if (isPaying || booked) return;
    setPayment(order.bookingUuid, { isPaying: true });
    let outcome: PaymentState;
    try {
      const found = await findBooked(order);
      outcome = found ? toState(found, "paid") : toState(order, await begin(order, attempt));
    } catch (failure) {
      outcome = failure instanceof SentAgain ? toState(order, failure.end) : { isPaying: false, failure };
    }
    setPayment(order.bookingUuid, outcome);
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

    pay,

    /** Before a vendor's own page opens: whether nothing stands in the way of a new payment. */
    async check(order: Order): Promise<boolean> {
      await pay(order, async () => "closed");
      const { isPaying, booked, failure } = getPayment(order.bookingUuid);
      return !isPaying && !booked && failure === undefined;
    },

    /** What a vendor has confirmed outside an attempt, after its own page or another app. */
    async finish(order: Order, send: Send): Promise<void> {
      confirmed.set(order.bookingUuid, send);
      record.keep(order);
      await whenIdle(order.bookingUuid);
      await pay(order, async () => "closed");
    },

    waitFor: (bookingUuid: string, waitsFor: string | undefined): void =>
      setPayment(bookingUuid, { ...getPayment(bookingUuid), waitsFor }),

    fail({ bookingUuid }: Order, failure: unknown): void {
      if (!getPayment(bookingUuid).isPaying) setPayment(bookingUuid, { isPaying: false, failure });
    },

    /** A payment of this booking has begun, and nobody has seen its outcome. */
    isOpen: (bookingUuid: string) =>
      record.list(bookingUuid).some((order) => order.bookingUuid === bookingUuid),

    /** The guest sees the confirmation. */
    close(bookingUuid: string): void {
      confirmed.delete(bookingUuid);
      record.drop(bookingUuid);
      const states = Object.entries(store.getState());
      store.setState(
        Object.fromEntries(states.filter(([, { booked }]) => booked?.bookingUuid !== bookingUuid)),
        true,
      );
    },
  };
}

export type Payments = ReturnType<typeof createPayments>;
