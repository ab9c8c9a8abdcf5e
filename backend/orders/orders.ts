/** The orders that the back end keeps. They hold facts only; prices and texts are worked out at each read. */
import { randomInt, randomUUID } from "node:crypto";

import type { z } from "zod";

import type { TunnelBookingMarkingSchema } from "@/api/schemas/booking";

import { dayOf } from "../hotels/dates";

export type Marking = z.infer<typeof TunnelBookingMarkingSchema>;

/** What is ordered. */
export interface OrderedOffer {
  ratePlanId: string;
  ratePlanPolicyUuid?: string;
  /** "yyyy-MM-dd" */
  checkinDate: string;
  quantity: number;
  /** Quantities by add-on id. */
  addons: Record<string, number>;
}

export interface OrderGuest {
  /** The account id of a customer or of a guest without an account. */
  accountId: string;
  isAnonymous: boolean;
  email: string;
  firstName: string;
  lastName: string;
  phoneNumber: string;
}

export interface SpecialRequest {
  category: string;
  subCategory: string;
  body: string;
  sendDate: string;
}

export interface Order extends OrderedOffer {
  uuid: string;
  /** The reference that the guest knows. */
  reference: string;
  guest: OrderGuest;
  origin: number;
  createdAt: Date;
  marking: Marking;
  promotionCode?: string;
  hasAcceptedTerms: boolean;
  arrivalTime?: string;
  comment: string;
  specialRequest?: SpecialRequest;
  payment?: { id: string; clientSecret: string; provider: "stripe" | "adyen" | "pci-booking" };
  isPaid: boolean;
  reviewUuid: string;
  hasReview: boolean;
  /** Why the guest booked, and whether somebody may ask for more. */
  survey?: { segment?: string; comment?: string; isReachable?: boolean };
  /** Some bookings are told without one. */
  hasNoTimeslot: boolean;
  shareCount: number;
  dateChangeCount: number;
  /** Removed from the guest's list by the guest. */
  isHidden: boolean;
}

export interface OrderCounts {
  all: number;
  confirmed: number;
  consumed: number;
  cancelled: number;
  notShown: number;
  ahead: number;
}

const CONFIRMED: readonly Marking[] = ["confirmed", "confirmed-awaiting-payment-capture"];

export const isConfirmed = ({ marking }: Order) => CONFIRMED.includes(marking);
export const isWaitingForHotel = ({ marking }: Order) => marking === "hotel-confirmation-requested";
/** The guest is expected at the hotel. */
export const isLive = (order: Order) => isConfirmed(order) || isWaitingForHotel(order);
const isCancelled = ({ marking }: Order) => marking.includes("cancelled") || marking === "refused";
const isNotShown = ({ marking }: Order) => marking.startsWith("not-shown");
/** Anything later than the checkout; an order that was never finished is in nobody's list. */
export const isBooking = (order: Order) =>
  isLive(order) || isCancelled(order) || isNotShown(order) || order.marking === "non-chargeable";

export function newOrder(offer: OrderedOffer, guest: OrderGuest, createdAt: Date, origin = 8): Order {
  return {
    ...offer,
    guest,
    origin,
    createdAt,
    uuid: randomUUID(),
    reference: `ZE${randomInt(10_000_000, 100_000_000)}`,
    marking: "in-progress",
    hasAcceptedTerms: false,
    comment: "",
    isPaid: false,
    reviewUuid: randomUUID(),
    hasReview: false,
    hasNoTimeslot: false,
    shareCount: 0,
    dateChangeCount: 0,
    isHidden: false,
  };
}

export class Orders {
  private readonly orders = new Map<string, Order>();

  add(order: Order): Order {
    this.orders.set(order.uuid, order);
    return order;
  }

  byUuid(uuid: string): Order | undefined {
    return this.orders.get(uuid);
  }

  byReference(reference: string): Order | undefined {
    const wanted = reference.trim().toUpperCase();
    return [...this.orders.values()].find((order) => order.reference === wanted && isBooking(order));
  }

  byReview(reviewUuid: string): Order | undefined {
    return [...this.orders.values()].find((order) => order.reviewUuid === reviewUuid);
  }

  bookingsOf(accountId: string): Order[] {
    return [...this.orders.values()].filter(
      (order) => order.guest.accountId === accountId && isBooking(order),
    );
  }

  waitingForHotel(): Order[] {
    return [...this.orders.values()].filter(isWaitingForHotel);
  }

  countsOf(accountId: string, now: Date): OrderCounts {
    const bookings = this.bookingsOf(accountId);
    const today = dayOf(now);
    const count = (fits: (order: Order) => boolean) => bookings.filter(fits).length;
    return {
      all: bookings.length,
      confirmed: count(isConfirmed),
      consumed: count((order) => isConfirmed(order) && order.checkinDate < today),
      cancelled: count(isCancelled),
      notShown: count(isNotShown),
      ahead: count((order) => isLive(order) && order.checkinDate >= today),
    };
  }
}
