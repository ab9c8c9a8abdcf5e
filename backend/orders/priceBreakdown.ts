import type { AddonDTO } from "@/api/schemas/addons";
import type { BreakdownPriceDTO, BreakdownTaxLine, PriceBreakdown } from "@/api/schemas/booking";
import type { PriceDTO } from "@/api/schemas/values";

import type { RequestContext } from "../context";
import { priceIn } from "../hotels";
import { amountsOf, type Amounts, type TaxAmount } from "./breakdown";
import { hotelCurrency } from "./hotelCurrency";
import type { Order, OrderedOffer } from "./orders";
import { promotionCode } from "./promotionCodes";
import { addonsFor, findOffer, type SoldOffer } from "./soldOffer";

type Priced = OrderedOffer & { promotionCode?: string };

/** A booking keeps the offer and the price of the moment at which it was made, in whatever language it is read. */
export function asOrdered(order: Order, reader: RequestContext): RequestContext {
  return { ...reader, now: order.createdAt };
}

/** The add-ons of an order with their quantities and prices, in the catalogue's order. */
export function chosenAddons(sold: SoldOffer, addons: Record<string, number>): AddonDTO[] {
  return addonsFor(sold).flatMap((addon) => {
    const quantity = Object.hasOwn(addons, addon.id) ? addons[addon.id]! : 0;
    if (quantity <= 0) return [];
    const totalPrice = addon.unitPrice && { ...addon.unitPrice, amount: addon.unitPrice.amount * quantity };
    return [{ ...addon, quantity, totalPrice }];
  });
}

/** The amounts of an order in the context's currency. */
export function orderAmounts(order: Priced, sold: SoldOffer, context: RequestContext): Amounts {
  const { taxesAndFees } = sold.ratePlan;
  const code = order.promotionCode ? promotionCode(order.promotionCode) : undefined;
  return amountsOf({
    policy: sold.policy,
    quantity: order.quantity,
    addons: chosenAddons(sold, order.addons).reduce(
      (sum, { totalPrice }) => sum + (totalPrice?.amount ?? 0),
      0,
    ),
    taxes: Array.isArray(taxesAndFees) ? { inclusive: [], exclusive: [] } : taxesAndFees,
    discount: (price) =>
      code?.euroCents ? priceIn(context, code.euroCents).amount : (price * (code?.percentage ?? 0)) / 100,
  });
}

/**
 * Both breakdowns of an order, the second with all taxes in its total. Each amount stands in the guest's currency and,
 * where the hotel has another, in the hotel's; one amount is always in euros.
 */
export function priceBreakdowns(order: Priced, sold: SoldOffer, context: RequestContext) {
  const amounts = orderAmounts(order, sold, context);
  const inCurrency = (currency: string): { amounts: Amounts; price: (amount: number) => PriceDTO } => {
    const other = { ...context, currency };
    const priceForm = priceIn(other, 100);
    const soldThere = currency === context.currency ? sold : findOffer(order, other);
    return {
      amounts: typeof soldThere === "string" ? amounts : orderAmounts(order, soldThere, other),
      price: (amount) => ({ ...priceForm, amount }),
    };
  };
  const guest = inCurrency(context.currency);
  const currencyThere = hotelCurrency(sold.hotel.countryCode);
  const hotel = currencyThere === context.currency ? undefined : inCurrency(currencyThere);
  const euro = inCurrency("EUR");

  const pair = (pick: (amounts: Amounts) => number): BreakdownPriceDTO => ({
    customerPrice: guest.price(pick(guest.amounts)),
    hotelPrice: hotel ? hotel.price(pick(hotel.amounts)) : null,
  });
  const taxLines = (pick: (amounts: Amounts) => TaxAmount[]): BreakdownTaxLine[] =>
    pick(guest.amounts).map(({ name, unit }, index) => ({
      name,
      unit,
      price: pair((each) => pick(each)[index]?.amount ?? 0),
    }));

  const breakdown = (withAllTaxes: boolean): PriceBreakdown => {
    const total = (each: Amounts) => each.total + (withAllTaxes ? each.exclusiveTaxes : 0);
    return {
      recap: pair((each) => each.total),
      delta: pair((each) => (withAllTaxes ? each.exclusiveTaxes : 0)),
      total: pair(total),
      totalInEuro: { customerPrice: euro.price(total(euro.amounts)), hotelPrice: null },
      totalWithoutBookingFees: pair((each) => total(each) - (each.total - each.totalWithoutBookingFees)),
      roomPrice: pair((each) => each.roomPrice),
      bookingFees: pair((each) => each.bookingFees),
      prepayable: pair((each) => each.toBePaidOnline),
      toBePaidAtTheHotel: pair((each) => total(each) - each.toBePaidOnline),
      toBePaidOnline: pair((each) => each.toBePaidOnline),
      addonTaxesAndFees: pair(() => 0),
      taxesAndFees: {
        exclusive: taxLines((each) => each.exclusive),
        inclusive: taxLines((each) => each.inclusive),
      },
    };
  };
  return { amounts, breakdown: breakdown(false), breakdownB: breakdown(true), price: guest.price };
}
