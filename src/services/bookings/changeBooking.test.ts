import { getBooking } from "@/api/bookings/getBooking";
import { queryClient } from "@/queries/queryClient";
import { detailBookingKey } from "@/queries/useDetailBooking";

import { changeBooking, isUnclear } from "./changeBooking";

jest.mock("@/api/bookings/getBooking");

const lost = () => Object.assign(new Error("Network Error"), { isAxiosError: true });

/** The server's record, and a line that can be cut. */
let marking: string;
const isOnline = jest.spyOn(navigator, "onLine", "get");

function setLine(isUp: boolean) {
  isOnline.mockReturnValue(isUp);
  window.dispatchEvent(new Event(isUp ? "online" : "offline"));
}

beforeEach(() => {
  jest.useFakeTimers();
  marking = "confirmed";
  setLine(true);
  jest.mocked(getBooking).mockImplementation(async () => {
    if (!navigator.onLine) throw lost();
    return { marking } as never;
  });
});

const cancel = (send: () => Promise<string>, earlier?: unknown) =>
  changeBooking(
    "b1",
    send,
    (booking) => (booking.marking === "cancelled" ? "found" : undefined),
    earlier,
  ).catch((error: unknown) => error);

/** The server does what it is asked for, and the line breaks before the answer. */
const sendAndLoseLine = async () => {
  marking = "cancelled";
  setLine(false);
  throw lost();
};

test("a refused change shows how the booking stands", async () => {
  const key = [...detailBookingKey, "b1", "en", "EUR"];
  queryClient.setQueryDefaults(key, { gcTime: Infinity });
  queryClient.setQueryData(key, { booking: { marking: "confirmed" } });
  marking = "not-shown";
  const refused = Object.assign(lost(), { response: { status: 409 } });
  expect(await cancel(() => Promise.reject(refused))).toBe(refused);
  expect(queryClient.getQueryData(key)).toEqual({ booking: { marking: "not-shown" } });
  expect(getBooking).toHaveBeenCalledTimes(1);
  queryClient.clear();
});

test("the server may still be at work on a change that a gateway calls failed", async () => {
  setTimeout(() => (marking = "cancelled"), 3000);
  const end = cancel(() => Promise.reject(new Error("gateway")));
  await jest.runAllTimersAsync();
  expect(await end).toBe("found");
});

test.each([1500, 10_000])("a change that was made is found once the line is back after %i ms", async (ms) => {
  const end = cancel(sendAndLoseLine);
  setTimeout(() => setLine(true), ms);
  await jest.runAllTimersAsync();
  expect(await end).toBe("found");
});

test("nobody can tell while the line stays down; checked again, the change is sent only where it wasn't made", async () => {
  const end = cancel(sendAndLoseLine);
  await jest.runAllTimersAsync();
  const error = await end;
  expect(isUnclear(error)).toBe(true);

  const send = jest.fn(async () => "sent");
  expect(await cancel(send, error)).toBe(error);
  setLine(true);
  expect(await cancel(send, error)).toBe("found");
  expect(send).not.toHaveBeenCalled();

  marking = "confirmed";
  expect(await cancel(send, error)).toBe("sent");
  // Free cancellation may have ended since.
  jest.advanceTimersByTime(3_600_000);
  expect(await cancel(send, error)).toBe(error);
  expect([send.mock.calls.length, isUnclear(error)]).toEqual([1, false]);
});

test("what a device without a connection tried to send has changed nothing, and is told at once", async () => {
  setLine(false);
  const failure = lost();
  expect(await cancel(() => Promise.reject(failure))).toBe(failure);
  expect([isUnclear(failure), jest.getTimerCount()]).toEqual([false, 0]);
});
