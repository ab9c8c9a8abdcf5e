import { cancelBooking } from "@/api/bookings/cancelBooking";
import { getBooking } from "@/api/bookings/getBooking";

import { cancelOnce } from "./cancelOnce";

jest.mock("@/api/bookings/cancelBooking");
jest.mock("@/api/bookings/getBooking");

const failure = new Error("Network Error");

test.each([
  ["stands", { marking: "confirmed" }, false],
  ["is cancelled", { marking: "cancelled-non-chargeable" }, true],
  ["can't be read", failure, false],
])("a failed cancellation whose booking %s", async (_, booking, isDone) => {
  jest.mocked(cancelBooking).mockRejectedValue(failure);
  if (booking instanceof Error) jest.mocked(getBooking).mockRejectedValue(booking);
  else jest.mocked(getBooking).mockResolvedValue(booking as never);
  const cancelled = cancelOnce("b1", { reasonCode: "OTHER", reasonMessage: "" });
  await (isDone ? expect(cancelled).resolves.toBeUndefined() : expect(cancelled).rejects.toBe(failure));
});
