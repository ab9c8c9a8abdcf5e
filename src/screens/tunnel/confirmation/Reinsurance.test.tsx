import { render, screen } from "@testing-library/react";

import type { TunnelBookingDTO } from "@/api/schemas/booking";

import { Reinsurance } from "./Reinsurance";

test.each([
  ["fees of the brand", "zelmor", 900, "Free cancellation (excluding booking fee)"],
  ["fees that the hotel gives back", "hotel", 900, "Free cancellation"],
  ["no fees", "zelmor", 0, "Free cancellation"],
])("promises after the checkout what it said before: %s", (_, bookingFeesCollection, amount, text) => {
  const booking = {
    offer: { reassurances: { freeCancellation: true } },
    bookingPolicy: { bookingFeesCollection },
    breakdown: { bookingFees: { customerPrice: { amount, subunitDivisor: 100, currency: "EUR" } } },
  } as unknown as TunnelBookingDTO;
  render(<Reinsurance booking={booking} />);
  expect(screen.getByText(/^Free cancellation/).textContent).toBe(text);
});
