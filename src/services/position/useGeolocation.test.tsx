import { act, renderHook } from "@testing-library/react";

import { position } from "@/platform/position";
import { useGeolocationStore } from "@/stores/useGeolocationStore";

import { useGeolocation } from "./useGeolocation";

jest.mock("@/platform/position", () => ({
  position: {
    getPermission: jest.fn(),
    requestPermission: jest.fn(),
    getLastKnown: jest.fn(),
    getCurrent: jest.fn(),
  },
}));

const device = jest.mocked(position);
const paris = { latitude: 48.85, longitude: 2.35 };
const never = new Promise<never>(() => {});

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, "warn").mockImplementation(() => {});
  device.getPermission.mockReset().mockResolvedValue("granted");
  device.requestPermission.mockReset().mockResolvedValue("granted");
  device.getLastKnown.mockReset().mockResolvedValue(undefined);
  device.getCurrent.mockReset().mockReturnValue(never);
  useGeolocationStore.getState().reset();
});
afterEach(() => jest.useRealTimers());

async function fetchOnce() {
  const events: unknown[] = [];
  const { result } = renderHook(() =>
    useGeolocation({
      onSuccess: (found) => events.push(found),
      onError: (error) => events.push(error),
      onFinish: () => events.push("finished"),
    }),
  );
  await act(async () => {
    await result.current.fetchLocation();
    events.push("returned");
    await jest.advanceTimersByTimeAsync(5000);
  });
  return { events, status: result.current.status, stored: useGeolocationStore.getState().geolocation };
}

test("takes the last known position without waiting for a fresh one", async () => {
  device.getLastKnown.mockResolvedValue(paris);
  expect(await fetchOnce()).toEqual({
    events: ["returned", paris, "finished"],
    status: "granted",
    stored: paris,
  });
  expect(device.getCurrent).not.toHaveBeenCalled();
});

test("gives up a fresh position after five seconds and keeps the stored one", async () => {
  useGeolocationStore.getState().setGeolocation(paris);
  expect(await fetchOnce()).toMatchObject({
    events: ["returned", "LOCATION_ERROR", "finished"],
    stored: paris,
  });
});

test("tells a refusal", async () => {
  device.requestPermission.mockResolvedValue("denied");
  expect(await fetchOnce()).toMatchObject({
    events: ["PERMISSION_DENIED", "finished", "returned"],
    status: "denied",
  });
});

test("counts a failed request as refused", async () => {
  device.requestPermission.mockRejectedValue(new Error("no location service"));
  const { events } = await fetchOnce();
  expect(events).toEqual(["PERMISSION_CHECK_ERROR", "PERMISSION_DENIED", "finished", "returned"]);
});

test("checks the permission once, however often the screen draws", async () => {
  device.getPermission.mockRejectedValue(new Error("no location service"));
  const onError = jest.fn();
  const { rerender } = renderHook(() => useGeolocation({ onError: (error) => onError(error) }));
  await act(async () => {});
  rerender(undefined);
  rerender(undefined);
  expect(device.getPermission).toHaveBeenCalledTimes(1);
  expect(onError.mock.calls).toEqual([["PERMISSION_CHECK_ERROR"]]);
});
