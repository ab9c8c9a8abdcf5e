import { cancelBooking } from "@/api/bookings/cancelBooking";
import { getBooking } from "@/api/bookings/getBooking";

import { cancelOnce } from "./cancelOnce";

jest.mock("@/api/bookings/cancelBooking");
jest.mock("@/api/bookings/getBooking");

const failure = new Error("Network Error");

beforeEach(() => void jest.useFakeTimers());

test.each([
  ["stands", { marking: "confirmed" }, failure],
  ["is cancelled", { marking: "cancelled-non-chargeable" }, "cancelled"],
  // The guest still has a stay.
  ["was moved by somebody else", { marking: "cancelled-changed-date" }, "replaced"],
  ["has another offer now", { marking: "cancelled-changed-offer" }, "replaced"],
  ["went to another hotel", { marking: "cancelled-reallocation" }, "replaced"],
  ["can't be read", failure, failure],
])("a failed cancellation whose booking %s", async (_, booking, outcome) => {
  jest.mocked(cancelBooking).mockRejectedValue(failure);
  if (booking instanceof Error) jest.mocked(getBooking).mockRejectedValue(booking);
  else jest.mocked(getBooking).mockResolvedValue(booking as never);
  const end = cancelOnce("b1", { reasonCode: "OTHER", reasonMessage: "" }).catch((error: unknown) => error);
  await jest.runAllTimersAsync();
  expect(await end).toBe(outcome);
});
