import type { RatePlanDTO } from "@/api/schemas/offers";

import { createHotelStore } from "./hotelStore";
import { toOpenDates } from "./openDates";
import { hasTaxesAndFees, hasTaxesOnTop } from "./useTaxesAndFees";

test("A pending offer is built up piece by piece, and dropped as a whole", () => {
  const store = createHotelStore();
  const { updatePendingOffer } = store.getState();
  const ratePlan = { id: "1" } as RatePlanDTO;
  updatePendingOffer({ parentOfferType: "zelmor", paymentProvider: "online" });
  updatePendingOffer({ ratePlan });
  expect(store.getState().pendingOffer).toEqual({
    ratePlan,
    parentOfferType: "zelmor",
    paymentProvider: "online",
  });
  updatePendingOffer();
  expect(store.getState().pendingOffer).toBeUndefined();
});

test("An offer has one choice", () => {
  const store = createHotelStore();
  const { updatePaymentProviderForOffer: choose } = store.getState();
  choose({ offerId: "a", policyUuid: "1" });
  choose({ offerId: "b", policyUuid: "1" });
  choose({ offerId: "a", policyUuid: "2" });
  expect(store.getState().offersPaymentProvider).toEqual([
    { offerId: "b", policyUuid: "1" },
    { offerId: "a", policyUuid: "2" },
  ]);
});

test("Open dates begin today, which counts as open", () => {
  const price = { amount: 1, subunitDivisor: 1, currency: "EUR" };
  const prices = { price, priceWithoutBookingFees: price, priceB: price, priceWithoutBookingFeesB: price };
  const calendar = {
    "2026-03-04": "open",
    "2026-03-05": { status: "closed", ...prices },
    "2026-03-06": "closed",
    "2026-03-07": { status: "closed", ...prices },
    "2026-03-08": "request",
    "2026-03-09": { status: "free_sale", ...prices },
  } as const;
  expect(toOpenDates(calendar, "2026-03-05")).toEqual(["2026-03-05", "2026-03-08", "2026-03-09"]);
  expect(toOpenDates(calendar, "2026-03-03")).toEqual(["2026-03-04", "2026-03-08", "2026-03-09"]);
});

test("Two empty lists are no taxes", () => {
  expect(hasTaxesAndFees({ exclusiveTaxesAndFees: [], inclusiveTaxesAndFees: [] })).toBe(false);
});

const TAX = { name: "City tax", unit: true, hotelFees: false };

test.each([
  ["all are in the prices", [], false, false],
  ["one is not", [TAX], false, true],
  ["one was not on the day before, and the new load fails", [TAX], true, true],
  ["they can't be loaded", undefined, true, true],
  ["they are on their way", undefined, false, false],
])("guests are told of taxes on top: %s", (_, exclusiveTaxesAndFees, haveFailed, expected) => {
  const taxes = exclusiveTaxesAndFees && { exclusiveTaxesAndFees, inclusiveTaxesAndFees: [TAX] };
  expect(hasTaxesOnTop(taxes, haveFailed)).toBe(expected);
});
