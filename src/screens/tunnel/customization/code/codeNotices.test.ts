import type { TunnelBookingDTO } from "@/api/schemas/booking";

import { getCodeNotices } from "./codeNotices";

const booked = (
  type: string | undefined,
  rest: number,
  inclusive: number,
  exclusive: number,
  paymentType = "online",
) =>
  ({
    paymentPolicy: { paymentType },
    promotionCode: type && { type },
    breakdown: {
      total: { customerPrice: { amount: rest } },
      taxesAndFees: { inclusive: Array(inclusive).fill({}), exclusive: Array(exclusive).fill({}) },
    },
  }) as unknown as TunnelBookingDTO;

test.each([
  ["no code, no taxes", booked(undefined, 100, 0, 0), []],
  ["taxes alone", booked(undefined, 100, 0, 1), ["taxes_and_fees"]],
  ["a promotion", booked("promo_code", 0, 0, 0), []],
  ["a gift card with something left", booked("gift_card_code", 0, 1, 0), ["taxes_and_fees", "excess_funds"]],
  ["one that doesn't suffice", booked("gift_card_code", 50, 0, 0), ["missing_funds"]],
  ["one that doesn't suffice for a stay paid there", booked("gift_card_code", 50, 0, 0, "at-the-hotel"), []],
  ["one that doesn't cover the taxes", booked("gift_card_code", 50, 1, 0), ["taxes_and_fees"]],
])("%s", (_, booking, notices) => {
  expect(getCodeNotices(booking).map(({ text }) => text.split(".").pop())).toEqual(notices);
});
