import { updateBookingAnonymized } from "@/api/bookings/updateBookingAnonymized";

import { removeBooking } from "./removeBooking";

jest.mock("@/api/bookings/updateBookingAnonymized");

beforeEach(() => void jest.useFakeTimers());

const failure = new Error("Network Error");

test.each([
  ["is gone from the list", [{ bookingUuid: "b2" }], undefined],
  ["is still listed", [{ bookingUuid: "b1" }, { bookingUuid: "b2" }], failure],
  ["can't be looked up", undefined, failure],
])("a failed removal whose booking %s", async (_, listed, outcome) => {
  jest.mocked(updateBookingAnonymized).mockRejectedValue(failure);
  const removal = removeBooking("b1", () => Promise.resolve(listed)).catch((error: unknown) => error);
  await jest.runAllTimersAsync();
  expect(await removal).toBe(outcome);
});
