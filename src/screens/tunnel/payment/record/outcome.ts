/** What becomes of orders: the words that the forms, the record and whoever tells the guest have in common. */
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { ParentOfferType } from "@/api/schemas/enums";
import type { Standing } from "@/constants/bookingMarkings";
import type { Stay } from "@/stores/useOpenOrdersStore";

import type { Lapse } from "../../checkout/lapse";

export interface Order {
  bookingUuid: string;
  offerType: ParentOfferType;
  /** Unknown of orders that an earlier version kept. */
  stay?: Stay;
}

/** What is known of an order that was sent off. */
export type Known =
  /** What its booking says. "awaitsCode": it is paid, and a code by SMS confirms it. */
  | Found
  /** Nobody can tell yet. */
  | { standing: "unclear"; failure: unknown }
  | Refused
  /** What its vendor had approved has led to a further step: the guest takes it elsewhere. */
  | { standing: "closed" };

export interface Found {
  standing: Standing | "awaitsCode";
  booking?: TunnelBookingDTO;
}

/** What its vendor had approved was told to the server, which said no. */
export interface Refused {
  standing: "refused";
  order: Order;
  failure: unknown;
}

/** Where a step of an order has led. */
export type Outcome =
  /** This booking stands, the order's own or an earlier one: its confirmation is next. The marking is known when it was read. */
  | { kind: "booked"; order: Order; marking?: string }
  /** Nothing stands in the way. Nothing was charged or confirmed so far. */
  | { kind: "clear" }
  /** The guest closed it, or has a further step to take elsewhere. */
  | { kind: "closed" }
  /** Another stay turned out booked, or `refused` in the end. Its guest reads of that first, and may want no second. */
  | { kind: "heldUp"; refused?: Refused }
  /** Its hours are over by the hotel's clock: nothing was sent, and its guest hears why. */
  | { kind: "lapsed"; lapse: Lapse }
  /** Another step of the same order is under way: a second tap does nothing. */
  | { kind: "busy" }
  /** `mayStand`: because of an earlier order of the same stay, which may still be booked. */
  | { kind: "failed"; failure: unknown; mayStand?: boolean };

/**
 * "closed": nothing is under way here any more, and the guest knows it. A failure is told as it is; `isUnsent`: it came
 * before anything could be charged.
 */
export type AttemptEnd = "paid" | "closed" | { failure: unknown; isUnsent?: boolean };

export type Send = () => Promise<AttemptEnd>;

export interface Attempt {
  /** Hands the server what the vendor has approved: now, and again before anything else is paid. */
  finish(send: Send): Promise<AttemptEnd>;
}

export function toOutcome(order: Order, end: AttemptEnd): Outcome {
  if (end === "paid") return { kind: "booked", order };
  return end === "closed" ? { kind: "closed" } : { kind: "failed", failure: end.failure };
}
