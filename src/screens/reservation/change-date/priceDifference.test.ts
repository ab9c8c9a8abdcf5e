import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { PriceDTO } from "@/api/schemas/values";

import { getDifferenceText, getPriceDifference } from "./priceDifference";

const euros = (value: number, currency = "EUR"): PriceDTO => ({
  amount: Math.round(value * 100),
  subunitDivisor: 100,
  currency,
});
const pair = (value: number) => ({ customerPrice: euros(value) });

/** A day for €100, €10 of it fees; with all taxes €120. */
const day = {
  status: "open" as const,
  price: euros(100),
  priceWithoutBookingFees: euros(90),
  priceB: euros(120),
  priceWithoutBookingFeesB: euros(108),
};

/** On a day that costs as much, with an extra for €30, taxed with €3, and a code that takes €15 off. */
function bookingFor(quantity: number, showPricesWithoutBookingFees = false) {
  const rest = 30 - 15;
  return {
    hotel: { showPricesWithoutBookingFees },
    offer: { quantity },
    addons: [{ id: "wine", quantity: 2, totalPrice: euros(30) }],
    promotionCode: { amount: euros(15) },
    breakdown: {
      roomPrice: pair(90 * quantity),
      bookingFees: pair(10 * quantity),
      total: pair(100 * quantity + rest),
    },
    breakdownB: { total: pair(120 * quantity + rest + 3), addonTaxesAndFees: pair(3) },
  } as unknown as TunnelBookingDTO;
}

const withoutTwin = { ...bookingFor(1), breakdownB: undefined as never };
const dearer = { ...day, price: euros(112.5), priceWithoutBookingFees: euros(90), priceB: euros(150) };

test.each([
  ["the same price", bookingFor(1), day, false, 0],
  ["two passes at the same price", bookingFor(2), day, false, 0],
  ["two passes without fees", bookingFor(2, true), day, false, 0],
  ["two passes with all taxes", bookingFor(2), day, true, 0],
  ["with fees", bookingFor(2), dearer, false, 25],
  ["without fees, which alone went up", bookingFor(1, true), dearer, false, 0],
  ["with all taxes", bookingFor(1, true), dearer, true, 30],
  ["with all taxes, which the booking lacks", withoutTwin, dearer, true, 12.5],
  [
    "with all taxes, which the day lacks",
    bookingFor(1),
    { ...dearer, priceB: undefined as never },
    true,
    12.5,
  ],
])("%s", (_, booking, there, areAllTaxesWanted, expected) => {
  expect(getPriceDifference(booking, there, areAllTaxesWanted)).toEqual(euros(expected));
});

test.each([euros(100, "USD"), undefined as never])("a day for %j isn't compared", (price) => {
  expect(getPriceDifference(bookingFor(1), { ...day, price }, false)).toBeUndefined();
});

test.each([
  [euros(12), "(+ €12)"],
  [euros(12.5), "(+ €12.50)"],
  [euros(-3), "(-€3)"],
  [euros(0), ""],
  [undefined, ""],
])("%j reads %s", (difference, text) => {
  expect(getDifferenceText(difference)).toBe(text);
});
