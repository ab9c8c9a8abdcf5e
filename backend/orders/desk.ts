/**
 * What the order operations do to the kept orders. Each method changes an order and nothing else; the routes answer with
 * `read`, so that a change shows in every later answer.
 */
import { randomBytes } from "node:crypto";

import type { TunnelBookingDTO } from "@/api/schemas/booking";

import { hasCase } from "../accounts/addressCases";
import type { BackendContext, RequestContext } from "../context";
import { dayOf } from "../hotels/dates";
import { invalid, Refusal } from "../http/refusal";
import { bookingRecord } from "./bookingRecord";
import {
  isBooking,
  isLive,
  isWaitingForHotel,
  newOrder,
  type Order,
  type OrderCounts,
  type OrderedOffer,
  type OrderGuest,
} from "./orders";
import { paymentRoute, type PaymentRoute } from "./payment";
import { asOrdered, orderAmounts } from "./priceBreakdown";
import { promotionCode } from "./promotionCodes";
import { refusalBody } from "./refusalCodes";
import { addonsFor, findOffer, findOfferOnSale, type OfferProblem, type SoldOffer } from "./soldOffer";

const MOST_BOOKINGS_A_DAY = 3;
const MOST_OF_AN_ADDON = 5;
const MOST_SHARES = 5;
/** The code that every SMS of this back end carries. */
export const SMS_CODE = "1234";

/** Business codes of one problem, for the check of an offer, a new order and its confirmation. */
const OFFER_REFUSALS: Record<OfferProblem, { check: string; order: string; confirmation: string }> = {
  unknown: { check: "12003", order: "13005", confirmation: "17003" },
  "unknown-policy": { check: "12003", order: "13005", confirmation: "17003" },
  "not-sold-on-date": { check: "12004", order: "13007", confirmation: "17003" },
  "too-many": { check: "12006", order: "13007", confirmation: "17004" },
};

const NO_COUNTS: OrderCounts = { all: 0, confirmed: 0, consumed: 0, cancelled: 0, notShown: 0, ahead: 0 };

export function coded(code: string, status = 409): Refusal {
  return new Refusal(status, refusalBody(code));
}

/** `ordered`: what the order has already can be kept or lowered. */
function assertAddons(
  addons: Record<string, number>,
  sold: SoldOffer,
  ordered: Record<string, number> = {},
): void {
  const known = new Map(addonsFor(sold).map((addon) => [addon.id, addon]));
  for (const [id, quantity] of Object.entries(addons)) {
    const addon = known.get(id);
    if (!addon) throw invalid("This add-on is not sold with the offer.");
    const most = Math.min(MOST_OF_AN_ADDON, addon.maxUnit || MOST_OF_AN_ADDON);
    if (!Number.isInteger(quantity) || quantity < 0 || quantity > Math.max(most, ordered[id] ?? 0)) {
      throw invalid(`This add-on can be had 0 to ${most} times.`);
    }
  }
}

export class OrderDesk {
  constructor(private readonly context: BackendContext) {}

  /** The order of a path's uuid; `code` says which operation misses it. */
  orderOf(uuid: string, code = "13006"): Order {
    const order = this.context.state.orders.byUuid(uuid);
    if (!order) throw coded(code, 404);
    return order;
  }

  read(order: Order, reader: RequestContext): TunnelBookingDTO {
    const { accounts, orders } = this.context.state;
    const account = accounts.byAccountId(order.guest.accountId);
    const counts = account ? orders.countsOf(account.accountId, reader.now) : NO_COUNTS;
    return bookingRecord(
      order,
      this.soldOffer(order, reader),
      counts,
      account?.isSubscribed ?? false,
      reader,
    );
  }

  private soldOffer(order: Order, reader: RequestContext): SoldOffer {
    const sold = findOffer(order, asOrdered(order, reader));
    if (typeof sold === "string") throw coded(OFFER_REFUSALS[sold].order);
    return sold;
  }

  private paymentOf(order: Order, reader: RequestContext): PaymentRoute {
    const sold = this.soldOffer(order, reader);
    return paymentRoute(sold, orderAmounts(order, sold, asOrdered(order, reader)).toBePaidOnline);
  }

  checkOffer(offer: OrderedOffer, reader: RequestContext): SoldOffer {
    const sold = findOfferOnSale(offer, reader);
    if (typeof sold !== "string") return sold;
    const body = refusalBody(OFFER_REFUSALS[sold].check);
    // Callers know an offer that has gone in the meantime by this message.
    const message = sold === "not-sold-on-date" ? "error.booking.no.availability.found" : body.message;
    throw new Refusal(409, { ...body, message });
  }

  preview(offer: OrderedOffer, reader: RequestContext): TunnelBookingDTO {
    this.checkOffer(offer, reader);
    const nobody = {
      accountId: "",
      isAnonymous: true,
      email: "",
      firstName: "",
      lastName: "",
      phoneNumber: "",
    };
    return this.read(newOrder(offer, nobody, reader.now), reader);
  }

  create(offer: OrderedOffer, guest: OrderGuest, origin: number, reader: RequestContext): Order {
    if (offer.checkinDate < dayOf(reader.now)) throw coded("13004");
    const sold = findOfferOnSale(offer, reader);
    if (typeof sold === "string") throw coded(OFFER_REFUSALS[sold].order);
    assertAddons(offer.addons, sold);
    const { orders } = this.context.state;
    const sameDay = orders
      .bookingsOf(guest.accountId)
      .filter((order) => isLive(order) && order.checkinDate === offer.checkinDate);
    if (sameDay.length >= MOST_BOOKINGS_A_DAY || hasCase(guest.email, "busy")) {
      throw new Refusal(409, { detail: "error.booking.too_much_booking_on_single_date" });
    }
    return orders.add(
      newOrder({ ...offer, ratePlanPolicyUuid: sold.policy.uuid }, guest, reader.now, origin),
    );
  }

  /** Orders change freely until they are confirmed. */
  assertOpen(order: Order): void {
    if (isBooking(order)) throw coded("13008");
  }

  setAddons(order: Order, addons: Record<string, number>, reader: RequestContext): void {
    assertAddons(addons, this.soldOffer(order, reader), order.addons);
    order.addons = Object.fromEntries(
      Object.entries({ ...order.addons, ...addons }).filter(([, quantity]) => quantity > 0),
    );
  }

  applyCode(order: Order, code: string | null, reader: RequestContext): void {
    if (code === null) {
      order.promotionCode = undefined;
      return;
    }
    const found = promotionCode(code);
    const { hotel } = this.soldOffer(order, reader);
    const isAccepted = found?.type === "gift_card_code" ? hotel.isGiftCardEnabled : hotel.isPromoCodeEnabled;
    if (!found || !isAccepted) throw invalid("This code cannot be used for this booking.");
    order.promotionCode = code.trim().toUpperCase();
  }

  /** Opens the online payment. Asked for again, it stays the same payment, so that nobody pays twice. */
  requestPayment(order: Order, reader: RequestContext): void {
    const { online } = this.paymentOf(order, reader);
    if (order.isPaid || isBooking(order)) throw coded("14002");
    if (online === "none") throw coded("14003");
    const provider = online === "pci" ? "pci-booking" : online;
    if (order.payment?.provider !== provider) {
      // It names the hotel's account with the vendor, as the publishable key does.
      const id = `pi_local_${this.soldOffer(order, reader).hotel.id}_${randomBytes(12).toString("hex")}`;
      order.payment = { id, provider, clientSecret: `${id}_secret_${randomBytes(12).toString("hex")}` };
    }
    order.marking = online === "pci" ? "customer-credit-card-requested" : "customer-payment-requested";
  }

  /** The payment that a checkout call is about. */
  assertPayable(order: Order, provider: "stripe" | "adyen" | "pci-booking"): void {
    if (order.payment?.provider !== provider) throw coded("15003");
  }

  /**
   * Takes the money. The same card or method sent again is the same payment; another one is charged, too, even if the
   * order is paid: only the app can know what its guest meant.
   */
  completePayment(order: Order, method: string, reader: RequestContext): void {
    const { charges } = this.context.state;
    const { reference } = order;
    if (charges.some((charge) => charge.reference === reference && charge.method === method)) return;
    const price = this.read(order, reader).breakdown.toBePaidOnline.customerPrice;
    if (price.amount > 0) charges.push({ reference, method, price, chargedAt: reader.now.toISOString() });
    if (order.isPaid) return;
    order.isPaid = true;
    if (hasCase(order.guest.email, "sms") && hasCase(order.guest.email, "strict")) {
      this.sendCode(order, reader.now);
      return;
    }
    this.settle(
      order,
      order.payment?.provider === "pci-booking" ? "confirmed" : "confirmed-awaiting-payment-capture",
      reader,
    );
  }

  /** The booking stands once the guest has entered it. */
  sendCode(order: Order, now: Date): void {
    order.marking = "customer-verification-requested";
    this.context.state.outbox.send("SMS", order.guest.phoneNumber, `Your code: ${SMS_CODE}`, now);
  }

  confirm(order: Order, reader: RequestContext): void {
    const record = this.readForConfirmation(order, reader);
    if (record.onlinePayment.type !== "none" || record.customerVerificationRequested) throw coded("13008");
    this.settle(order, "confirmed", reader);
  }

  confirmWithCode(order: Order, code: string, reader: RequestContext): void {
    const { onlinePayment } = this.readForConfirmation(order, reader);
    if (onlinePayment.type !== "none" && !order.isPaid) throw coded("13008");
    if (code !== SMS_CODE) throw invalid("error.booking.invalidSmsValidationCode");
    this.settle(order, "confirmed", reader);
  }

  private readForConfirmation(order: Order, reader: RequestContext): TunnelBookingDTO {
    if (isBooking(order)) throw coded("17002");
    // What is paid is sold, whatever the hour.
    const sold = order.isPaid ? undefined : findOfferOnSale(order, reader);
    if (typeof sold === "string") throw coded(OFFER_REFUSALS[sold].confirmation);
    return this.read(order, reader);
  }

  /** A hotel that answers each request itself is asked first. */
  private settle(
    order: Order,
    marking: "confirmed" | "confirmed-awaiting-payment-capture",
    reader: RequestContext,
  ): void {
    const { isOnRequest } = this.soldOffer(order, reader).ratePlan.reassurances;
    order.marking = isOnRequest ? "hotel-confirmation-requested" : marking;
    this.sendConfirmation(order, order.guest.email, reader.now);
  }

  /** The hotel's yes or no to a booking on request. */
  answerForHotel(order: Order, isAccepted: boolean, now: Date): void {
    if (!isWaitingForHotel(order)) throw invalid("This booking waits for no answer.");
    order.marking = isAccepted ? "confirmed" : "refused";
    const answer = isAccepted ? "accepted" : "refused";
    const text = `The hotel ${answer} your booking ${order.reference} on ${order.checkinDate}`;
    this.context.state.outbox.send("e-mail", order.guest.email, text, now);
  }

  sendConfirmation(order: Order, email: string, now: Date): void {
    const text = `Your booking ${order.reference} on ${order.checkinDate}`;
    this.context.state.outbox.send("e-mail", email, text, now);
  }

  cancel(order: Order, reader: RequestContext): void {
    if (!isLive(order) || !this.read(order, reader).isCancellable) throw coded("13008");
    order.marking = "cancelled";
  }

  /** The booking of the old day stays in the list as moved; the new day has a booking of its own. */
  changeDate(order: Order, checkinDate: string, reader: RequestContext): Order {
    if (!this.read(order, reader).canChangeDate) throw coded("13008");
    if (checkinDate === order.checkinDate || checkinDate < dayOf(reader.now)) throw coded("13004");
    const sold = findOfferOnSale({ ...order, checkinDate }, reader);
    if (typeof sold === "string") throw coded(OFFER_REFUSALS[sold].order);
    const { orders } = this.context.state;
    const { uuid, reference, reviewUuid, marking } = newOrder(order, order.guest, reader.now);
    const moved: Order = {
      ...order,
      uuid,
      reference,
      reviewUuid,
      marking,
      checkinDate,
      createdAt: reader.now,
    };
    moved.dateChangeCount += 1;
    this.settle(moved, "confirmed", reader);
    order.marking = "cancelled-changed-date";
    return orders.add(moved);
  }

  share(order: Order, to: string, message: string, now: Date): void {
    if (order.shareCount >= MOST_SHARES) throw invalid("error.booking.max_share_count_exceeded");
    order.shareCount += 1;
    this.context.state.outbox.send("e-mail", to, message, now);
  }
}
