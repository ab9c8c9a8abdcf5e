import { changeDateBooking } from "@/api/bookings/changeDateBooking";
import { getBooking } from "@/api/bookings/getBooking";

import { moveBooking } from "./moveBooking";

jest.mock("@/api/bookings/changeDateBooking");
jest.mock("@/api/bookings/getBooking");

const lost = Object.assign(new Error("Network Error"), { isAxiosError: true });
const refused = Object.assign(new Error("refused"), {
  isAxiosError: true,
  response: { status: 409, data: { detail: "no" } },
});
beforeEach(() => void jest.useFakeTimers());

const onNewDay = { marking: "confirmed", checkinDate: "2030-05-04" };

test.each([
  ["lost answer, moved", lost, { marking: "cancelled-changed-date" }, "moved"],
  ["lost answer, moved under its old id", lost, onNewDay, onNewDay],
  ["lost answer, as before", lost, { marking: "confirmed", checkinDate: "2030-05-03" }, lost],
  [
    "lost answer, cancelled by somebody else",
    lost,
    { marking: "cancelled", checkinDate: "2030-05-04" },
    lost,
  ],
  ["lost answer, given to another hotel", lost, { marking: "cancelled-reallocation" }, "replaced"],
  ["refusal, moved by somebody else", refused, { marking: "cancelled-changed-date" }, "replaced"],
  ["refusal, as before", refused, { marking: "confirmed", checkinDate: "2030-05-03" }, refused],
])("%s", async (_, error, booking, outcome) => {
  jest.mocked(changeDateBooking).mockRejectedValue(error);
  jest.mocked(getBooking).mockResolvedValue(booking as never);
  const end = moveBooking("b1", "2030-05-04").catch((failure: unknown) => failure);
  await jest.runAllTimersAsync();
  expect(await end).toBe(outcome);
});
