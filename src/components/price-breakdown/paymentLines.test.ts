import type { PriceBreakdown } from "@/api/schemas/booking";

import { getPaymentLines, type DisplayLocation } from "./paymentLines";

const money = (amount: number) => ({ customerPrice: { amount, subunitDivisor: 100, currency: "EUR" } });

type Booked = Parameters<typeof getPaymentLines>[0];

interface Case {
  provider?: Booked["paymentPolicy"]["paymentProvider"];
  pays?: string;
  fees?: "zelmor" | "hotel" | "none";
  online?: Booked["onlinePayment"]["type"];
  marking?: Booked["marking"];
  location?: DisplayLocation;
  allTaxes?: boolean;
  now?: number;
  total?: number;
}

/** 100 for the room, 10 for the fees; `now` is prepaid. A gift card makes the total smaller. */
function lines({
  provider = "stripe-connect",
  pays = "online",
  fees = "zelmor",
  online = "stripe",
  marking = "created",
  location = "tunnelSummary",
  allTaxes = false,
  now = 110,
  total = 110,
}: Case) {
  const booking: Booked = {
    paymentPolicy: { paymentProvider: provider, paymentType: pays, priceReduction: 0 },
    bookingPolicy: { bookingFeesCollection: fees, updateEnabled: true },
    onlinePayment: { type: online, amount: null },
    marking,
  };
  const breakdown = {
    prepayable: money(now),
    toBePaidAtTheHotel: money(total - now),
    total: money(total),
    totalWithoutBookingFees: money(Math.max(0, total - 10)),
    bookingFees: money(10),
  } as PriceBreakdown;
  return getPaymentLines(booking, breakdown, location, allTaxes).map(
    ({ kind, amount, hasExplanation }) =>
      `${kind} ${amount.customerPrice.amount}${hasExplanation ? " ?" : ""}`,
  );
}

const atTheHotel = { provider: "hotel", pays: "at-the-hotel", online: "none" } as const;
const guarantee = { provider: "pci-booking", pays: "credit-card-tokenization", online: "pci" } as const;

test.each<[string, Case, string[]]>([
  ["all at the hotel", { ...atTheHotel, fees: "none", now: 0 }, ["atTheHotel 110"]],
  [
    "the fees now, the rest there",
    { ...atTheHotel, online: "stripe", now: 10 },
    ["atTheHotel 100", "online 10"],
  ],
  [
    "the same for a cancelled stay",
    { ...atTheHotel, online: "stripe", now: 10, marking: "cancelled" },
    ["online 10"],
  ],
  ["a guarantee for a stay that was cancelled", { ...guarantee, marking: "cancelled" }, []],
  ["all now, for a stay that was cancelled", { marking: "cancelled" }, ["online 110"]],
  ["the same for a stay that the hotel refused", { marking: "refused" }, []],
  ["the same for an order that came to nothing", { marking: "abandoned" }, []],
  ["all now", {}, ["online 110"]],
  ["all now, once it is confirmed", { marking: "confirmed" }, ["atTheHotel 0", "online 110"]],
  ["a guarantee for the fees", { ...guarantee, now: 10 }, ["cardGuarantee 10", "managedByTheHotel 100"]],
  [
    "the same for a stay that a gift card has paid",
    { ...guarantee, now: 0, total: 0 },
    ["cardGuarantee 0", "managedByTheHotel 0"],
  ],
  ["a guarantee for the stay", { ...guarantee, fees: "hotel" }, ["cardGuarantee 110 ?"]],
  [
    "the same with all taxes, which are due there",
    { ...guarantee, fees: "hotel", allTaxes: true, now: 90 },
    ["restAtTheHotel 20", "cardGuarantee 90 ?"],
  ],
  [
    "the same once nothing is left to be paid online",
    { ...guarantee, fees: "hotel", online: "none", marking: "confirmed", allTaxes: true, now: 90 },
    ["atTheHotel 20", "cardGuarantee 90 ?"],
  ],
  [
    "a card that is only held, then",
    { ...guarantee, fees: "hotel", online: "none", marking: "confirmed", now: 0 },
    ["atTheHotel 110"],
  ],
  ["a card that is only held", { ...guarantee, fees: "hotel", now: 0 }, ["managedByTheHotel 110"]],
  ["the rest there, with all taxes", { allTaxes: true, now: 10 }, ["online 10", "restAtTheHotel 100"]],
  [
    "the same while the hotel hasn't answered",
    { allTaxes: true, now: 10, location: "reservationDetail", marking: "hotel-confirmation-requested" },
    ["online 10", "restAtTheHotel 100"],
  ],
  ["the same after the checkout", { allTaxes: true, now: 10, location: "reservationDetail" }, ["online 10"]],
])("%s", (_, booking, expected) => {
  expect(lines(booking)).toEqual(expected);
});
