import type { RatePlanPolicyDTO } from "@/api/schemas/policies";

import { amountsOf, type PricedOrder } from "./breakdown";

const price = (amount: number) => ({ amount, subunitDivisor: 100, currency: "EUR" });
const policy = (paymentType: string, bookingFeesCollection: string, bookingFees = 1000) =>
  ({
    paymentType,
    bookingFeesCollection,
    slotPriceWithPolicyReduction: {
      baseAmount: price(9000),
      withBookingFeesAmount: price(9000 + bookingFees),
    },
  }) as RatePlanPolicyDTO;
const order = (change: Partial<PricedOrder>): PricedOrder => ({
  policy: policy("at-the-hotel", "zelmor"),
  quantity: 1,
  addons: 0,
  taxes: { inclusive: [], exclusive: [] },
  discount: () => 0,
  ...change,
});

test.each([
  [
    "at the hotel, fees to the brand",
    order({}),
    { total: 10_000, toBePaidOnline: 1000, toBePaidAtTheHotel: 9000 },
  ],
  [
    "at the hotel, fees to the hotel",
    order({ policy: policy("at-the-hotel", "hotel") }),
    { toBePaidOnline: 0, toBePaidAtTheHotel: 10_000 },
  ],
  [
    "online",
    order({ policy: policy("online", "none"), quantity: 2, addons: 500 }),
    { total: 20_500, toBePaidOnline: 20_500 },
  ],
  [
    "guarantee, fees to the brand",
    order({ policy: policy("credit-card-tokenization", "zelmor") }),
    { toBePaidOnline: 1000 },
  ],
  [
    "guarantee, fees to the hotel",
    order({ policy: policy("credit-card-tokenization", "hotel") }),
    { toBePaidOnline: 10_000 },
  ],
  [
    "guarantee without fees",
    order({ policy: policy("credit-card-tokenization", "hotel", 0) }),
    { toBePaidOnline: 0, toBePaidAtTheHotel: 9000 },
  ],
  [
    "a code worth more than the order",
    order({ discount: () => 50_000 }),
    { discount: 10_000, total: 0, toBePaidOnline: 0, toBePaidAtTheHotel: 0 },
  ],
  [
    "taxes by share and by amount",
    order({
      taxes: {
        inclusive: [],
        exclusive: [
          { name: "city", percentage: 5, unit: false },
          { name: "resort", price: price(250), unit: true },
        ],
      },
    }),
    { total: 10_000, exclusiveTaxes: 750 },
  ],
  [
    "a tax for each of two guests",
    order({
      quantity: 2,
      taxes: { inclusive: [], exclusive: [{ name: "city", price: price(250), unit: true }] },
    }),
    { exclusive: [{ name: "city", amount: 250, unit: true }], exclusiveTaxes: 500 },
  ],
])("%s", (_name, given, expected) => {
  expect(amountsOf(given)).toMatchObject(expected);
});
