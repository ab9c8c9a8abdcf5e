import { getBooking } from "@/api/bookings/getBooking";
import { queryClient } from "@/queries/queryClient";
import { detailBookingKey } from "@/queries/useDetailBooking";

import { changeBooking } from "./changeBooking";

jest.mock("@/api/bookings/getBooking");

test("a refused change shows how the booking stands", async () => {
  const key = [...detailBookingKey, "b1", "en", "EUR"];
  queryClient.setQueryDefaults(key, { gcTime: Infinity });
  queryClient.setQueryData(key, { booking: { marking: "confirmed" } });
  jest.mocked(getBooking).mockResolvedValue({ marking: "cancelled" } as never);
  const refused = Object.assign(new Error("refused"), { isAxiosError: true, response: { status: 409 } });
  const change = changeBooking(
    "b1",
    () => Promise.reject(refused),
    () => undefined,
  );
  await expect(change).rejects.toBe(refused);
  expect(queryClient.getQueryData(key)).toEqual({ booking: { marking: "cancelled" } });
  queryClient.clear();
});

test("the server may still be at work on a change that a gateway calls failed", async () => {
  jest.useFakeTimers();
  let marking = "confirmed";
  setTimeout(() => (marking = "cancelled"), 1000);
  jest.mocked(getBooking).mockImplementation(async () => ({ marking }) as never);
  const change = changeBooking(
    "b1",
    () => Promise.reject(new Error("gateway")),
    (booking) => (booking.marking === "cancelled" ? "cancelled" : undefined),
  );
  await jest.runAllTimersAsync();
  expect(await change).toBe("cancelled");
});
