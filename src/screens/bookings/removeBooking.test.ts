import { updateBookingAnonymized } from "@/api/bookings/updateBookingAnonymized";

import { removeBooking } from "./removeBooking";

jest.mock("@/api/bookings/updateBookingAnonymized");

beforeEach(() => void jest.useFakeTimers());

const lost = (isOverdue: boolean) =>
  Object.assign(new Error("Network Error"), { isAxiosError: true, isOverdue });
/** It had run out all its time. */
const failure = lost(true);

test.each([
  ["is gone from the list", [[{ bookingUuid: "b2" }]], undefined],
  ["is gone from a list that loads at the second try", [undefined, [{ bookingUuid: "b2" }]], undefined],
  ["is still listed", [[{ bookingUuid: "b1" }, { bookingUuid: "b2" }]], failure],
  ["can't be looked up", [undefined], failure],
])("a failed removal whose booking %s", async (_, answers, outcome) => {
  jest.mocked(updateBookingAnonymized).mockRejectedValue(failure);
  const left = [...answers];
  const reloadList = async () => {
    const listed = left.length > 1 ? left.shift() : left[0];
    if (!listed) throw lost(false);
    return listed;
  };
  const removal = removeBooking("b1", reloadList).catch((error: unknown) => error);
  await jest.runAllTimersAsync();
  expect(await removal).toBe(outcome);
});
