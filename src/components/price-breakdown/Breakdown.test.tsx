import { QueryClientProvider } from "@tanstack/react-query";
import { render, screen } from "@testing-library/react";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { CancellationType } from "@/api/schemas/policies";
import { createQueryClient } from "@/queries/queryClient";

import { Breakdown } from "./Breakdown";

const euros = (amount: number) => ({ customerPrice: { amount, subunitDivisor: 100, currency: "EUR" } });

/** A stay of long ago, for which the hotel has charged a card. */
const pastStay = (type: CancellationType) =>
  ({
    hotel: { slug: "maison-bleue", countryCode: "FR" },
    offer: { offerName: "Suite", quantity: 1 },
    addons: [],
    marking: "confirmed",
    isCancellable: false,
    bookingPolicy: { bookingFeesCollection: "hotel" },
    paymentPolicy: { paymentProvider: "pci-booking", paymentType: "credit-card-tokenization" },
    onlinePayment: { type: "pci" },
    cancellationPolicy: { type, limitDates: ["2025-06-14T10:00:00+00:00"] },
    breakdown: { roomPrice: euros(9000), prepayable: euros(9000), total: euros(9000) },
  }) as unknown as TunnelBookingDTO;

test.each<[CancellationType, string[]]>([
  ["free-cancellation", []],
  ["flex-cancellation", ["Free cancellation has ended"]],
  ["none", ["Non refundable"]],
])("what is said of the cancellation of a past stay with %s: %j", (type, texts) => {
  const client = createQueryClient();
  render(
    <QueryClientProvider client={client}>
      <Breakdown booking={pastStay(type)} displayLocation="reservationDetail" />
    </QueryClientProvider>,
  );
  const found = screen.queryAllByText(/cancellation|refundable/i).map(({ textContent }) => textContent);
  expect(found).toEqual(texts);
  client.clear();
});
