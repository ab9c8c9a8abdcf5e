import type { TunnelBookingDTO } from "@/api/schemas/booking";

import { isNothingTakenNow } from "./GuaranteeAmounts";

const money = (amount: number) => ({ customerPrice: { amount, subunitDivisor: 100, currency: "EUR" } });

test.each<[string, "zelmor" | "hotel", { online: number; total: number }, boolean]>([
  ["the brand's fees", "zelmor", { online: 10, total: 110 }, false],
  ["the brand's fees, paid by a gift card", "zelmor", { online: 0, total: 0 }, true],
  ["the stay, for the hotel", "hotel", { online: 110, total: 110 }, false],
  ["nothing, since the hotel only keeps the card", "hotel", { online: 0, total: 110 }, true],
])("a card is asked for to take %s", (_, bookingFeesCollection, { online, total }, isNothing) => {
  const breakdown = { bookingFees: money(10), total: money(total), toBePaidOnline: money(online) };
  const booking = { breakdown, bookingPolicy: { bookingFeesCollection } } as TunnelBookingDTO;
  expect(isNothingTakenNow(booking)).toBe(isNothing);
});
