import { QueryClientProvider } from "@tanstack/react-query";
import { renderHook, waitFor } from "@testing-library/react";

import { getHotelBySlug } from "@/api/hotels/getHotelBySlug";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { createQueryClient } from "@/queries/queryClient";

import { useClockAtHotel } from "./useClockAtHotel";

jest.mock("@/api/hotels/getHotelBySlug");

const booking = {
  hotel: { slug: "maison-bleue" },
  cancellationPolicy: { type: "flex-cancellation" },
} as TunnelBookingDTO;

test("a deadline is held against the device's clock until the hotel's is known", async () => {
  jest.useFakeTimers({ now: new Date(2026, 5, 14, 13, 59), doNotFake: ["setTimeout", "setInterval"] });
  let answer = (_: { timezone: string }) => {};
  const loading = new Promise((resolve) => (answer = resolve));
  jest.mocked(getHotelBySlug).mockReturnValue(loading as ReturnType<typeof getHotelBySlug>);
  const client = createQueryClient();
  const { result } = renderHook(() => useClockAtHotel(booking), {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  expect(result.current).toBe("2026-06-14T13:59");

  answer({ timezone: "Pacific/Kiritimati" });
  const there = new Date(Date.now() + 14 * 3_600_000).toISOString().slice(0, 16);
  await waitFor(() => expect(result.current).toBe(there));
  client.clear();
  jest.useRealTimers();
});
