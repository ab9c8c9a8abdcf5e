import { getBooking } from "@/api/bookings/getBooking";
import { queryClient } from "@/queries/queryClient";
import { detailBookingKey } from "@/queries/useDetailBooking";
import { useAuthStore, type AuthData } from "@/stores/useAuthStore";

import { changeBooking, isOutdated, isUnclear, type Repetition } from "./changeBooking";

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

const cancel = (send: () => Promise<string>, repetition?: Repetition) =>
  changeBooking(
    "b1",
    send,
    (booking) => (booking.marking === "cancelled" ? "found" : undefined),
    repetition,
  ).catch((error: unknown) => error);

async function settle<Value>(end: Promise<Value>): Promise<Value> {
  await jest.runAllTimersAsync();
  return end;
}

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

test.each([3000, 19_000])(
  "the server may still be at work for %i ms on a change that a gateway calls failed",
  async (ms) => {
    setTimeout(() => (marking = "cancelled"), ms);
    expect(await settle(cancel(() => Promise.reject(new Error("gateway"))))).toBe("found");
  },
);

test("who comes back and asks again while the first change is looked up sends nothing beside it", async () => {
  const first = cancel(() => Promise.reject(new Error("gateway")));
  const send = jest.fn(async () => "sent");
  const second = cancel(send);
  await jest.advanceTimersByTimeAsync(19_000);
  expect(send).not.toHaveBeenCalled();
  await settle(first);
  expect(await second).toBe("sent");
});

test.each([1500, 10_000])("a change that was made is found once the line is back after %i ms", async (ms) => {
  const end = cancel(sendAndLoseLine);
  setTimeout(() => setLine(true), ms);
  expect(await settle(end)).toBe("found");
});

test("the wait for the line begins anew when the guest comes back, though it was over by then", async () => {
  const visibility = jest.spyOn(document, "visibilityState", "get");
  const showApp = (state: DocumentVisibilityState) => {
    visibility.mockReturnValue(state);
    document.dispatchEvent(new Event("visibilitychange"));
  };
  const end = cancel(sendAndLoseLine);
  await jest.advanceTimersByTimeAsync(5000);
  showApp("hidden");
  showApp("visible");
  await jest.advanceTimersByTimeAsync(16_000);
  setLine(true);
  expect(await settle(end)).toBe("found");
});

test("nobody can tell while the line stays down; checked again, the change is sent only where it wasn't made", async () => {
  const earlier = await settle(cancel(sendAndLoseLine));
  expect(isUnclear(earlier)).toBe(true);

  const send = jest.fn(async () => "sent");
  expect(await settle(cancel(send, { earlier }))).toBe(earlier);
  setLine(true);
  expect(await cancel(send, { earlier })).toBe("found");
  expect(send).not.toHaveBeenCalled();

  marking = "confirmed";
  expect(await cancel(send, { earlier })).toBe("sent");
});

const account = (tokenBase64: string) => ({ isLoggedIn: true, data: { tokenBase64 } as AuthData });

test.each<[string, () => void, boolean]>([
  ["an hour later", () => jest.advanceTimersByTime(3_600_000), true],
  ["when it has begun to cost money", () => {}, false],
  [
    "once its guest has signed out",
    () =>
      jest.mocked(getBooking).mockImplementationOnce(async () => {
        useAuthStore.setState(account("next"));
        return { marking } as never;
      }),
    true,
  ],
])("a change that wasn't made is looked up and not sent again %s", async (_, pass, isAgreed) => {
  useAuthStore.setState(account("first"));
  const earlier = await settle(cancel(sendAndLoseLine));
  marking = "confirmed";
  setLine(true);
  pass();
  const send = jest.fn(async () => "sent");
  expect(await cancel(send, { earlier, isAgreed: () => isAgreed })).toBe(earlier);
  expect([send.mock.calls.length, isUnclear(earlier), isOutdated(earlier)]).toEqual([0, false, true]);
});

test("what a device without a connection tried to send has changed nothing, and is told at once", async () => {
  setLine(false);
  const failure = lost();
  expect(await cancel(() => Promise.reject(failure))).toBe(failure);
  expect([isUnclear(failure), jest.getTimerCount()]).toEqual([false, 0]);
});
