import { changeDateBooking } from "@/api/bookings/changeDateBooking";
import { getBooking } from "@/api/bookings/getBooking";

import { moveBooking } from "./moveBooking";

jest.mock("@/api/bookings/changeDateBooking");
jest.mock("@/api/bookings/getBooking");

const failure = new Error("Network Error");

test.each([
  ["was moved", "cancelled-changed-date", true],
  ["stands", "confirmed", false],
  // By somebody else, in the meantime.
  ["was cancelled", "cancelled", false],
])("a failed change of date whose booking %s", async (_, marking, isMoved) => {
  jest.mocked(changeDateBooking).mockRejectedValue(failure);
  jest.mocked(getBooking).mockResolvedValue({ marking } as never);
  const moved = moveBooking("b1", "2030-05-04");
  await (isMoved ? expect(moved).resolves.toBeUndefined() : expect(moved).rejects.toBe(failure));
});
