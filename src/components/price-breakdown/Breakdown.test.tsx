import { QueryClientProvider } from "@tanstack/react-query";
import { render, screen } from "@testing-library/react";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { CancellationType } from "@/api/schemas/policies";
import { createQueryClient } from "@/queries/queryClient";

import { Breakdown } from "./Breakdown";
import type { DisplayLocation } from "./paymentLines";

const euros = (amount: number) => ({ customerPrice: { amount, subunitDivisor: 100, currency: "EUR" } });

/** Who takes the price, and the brand's fees in it. */
const PAID = {
  "from a card by the hotel": { provider: "pci-booking", type: "credit-card-tokenization", online: "pci" },
  "at the hotel": { provider: "hotel", type: "at-the-hotel", online: "none" },
  "online, with the brand's fees": { provider: "stripe", type: "online", online: "stripe", fees: 900 },
};

/** A stay of long ago. */
function pastStay(type: CancellationType, paid: keyof typeof PAID) {
  const { fees = 0, ...payment }: (typeof PAID)[typeof paid] & { fees?: number } = PAID[paid];
  const isPaidThere = payment.provider === "hotel";
  return {
    hotel: { slug: "maison-bleue", countryCode: "FR" },
    offer: { offerName: "Suite", quantity: 1 },
    addons: [],
    marking: "confirmed",
    isCancellable: false,
    isPassed: true,
    bookingPolicy: { bookingFeesCollection: fees ? "zelmor" : "hotel" },
    paymentPolicy: { paymentProvider: payment.provider, paymentType: payment.type },
    onlinePayment: { type: payment.online },
    cancellationPolicy: { type, limitDates: ["2025-06-14T10:00:00+00:00"] },
    breakdown: {
      roomPrice: euros(9000),
      bookingFees: euros(fees),
      prepayable: euros(isPaidThere ? 0 : 9000),
      toBePaidAtTheHotel: euros(isPaidThere ? 9000 : 0),
      total: euros(9000),
    },
  } as unknown as TunnelBookingDTO;
}

function readCancellation(booking: TunnelBookingDTO, displayLocation: DisplayLocation) {
  const client = createQueryClient();
  render(
    <QueryClientProvider client={client}>
      <Breakdown booking={booking} displayLocation={displayLocation} />
    </QueryClientProvider>,
  );
  client.clear();
  return screen.queryAllByText(/cancellation|refundable/i).map(({ textContent }) => textContent);
}

test.each<[CancellationType, keyof typeof PAID, string[]]>([
  ["free-cancellation", "from a card by the hotel", []],
  ["flex-cancellation", "from a card by the hotel", []],
  ["none", "from a card by the hotel", ["Non refundable"]],
  ["free-cancellation", "at the hotel", []],
  ["flex-cancellation", "at the hotel", []],
  ["free-cancellation", "online, with the brand's fees", []],
])("what is said of the cancellation of a past stay with %s, paid %s: %j", (type, paid, texts) => {
  expect(readCancellation(pastStay(type, paid), "reservationDetail")).toEqual(texts);
});

test.each<[TunnelBookingDTO["marking"], string[]]>([
  ["confirmed", ["Free cancellation has ended"]],
  ["cancelled", []],
  ["cancelled-changed-date", []],
])("what a flexible stay ahead that is %s says after its deadline: %j", (marking, texts) => {
  const booking = { ...pastStay("flex-cancellation", "from a card by the hotel"), isPassed: false, marking };
  expect(readCancellation(booking, "reservationDetail")).toEqual(texts);
});

test("the checkout's recap leaves it to the checkout whether a deadline has passed", () => {
  const order = { ...pastStay("flex-cancellation", "at the hotel"), isPassed: false };
  const [text] = readCancellation(order, "tunnelSummary");
  expect(text).toBe("Free cancellation until June 14 at 10 AM");
});

test("an order that isn't booked yet, and so can't be cancelled, promises what it will keep", () => {
  const order = { ...pastStay("free-cancellation", "at the hotel"), marking: "customer-payment-requested" };
  expect(readCancellation(order as TunnelBookingDTO, "tunnelSummary")).toEqual(["Free cancellation"]);
});
