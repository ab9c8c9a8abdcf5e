import { act, renderHook } from "@testing-library/react";

import { engagement } from "@/platform/engagement";
import type { PushNotification } from "@/platform/engagement/types";
import { permissions } from "@/platform/permissions";
import { useDeeplinkStore } from "@/stores/useDeeplinkStore";

import { isBrazeInitialized } from "@/vendors/engagement/braze";
import { useBrazeService } from "./useBrazeService";

const notify = (detail: PushNotification) =>
  window.dispatchEvent(new CustomEvent("engagement-push", { detail }));
const pending = () => useDeeplinkStore.getState().deeplink?.path;

beforeEach(() => {
  jest.useFakeTimers();
  useDeeplinkStore.getState().resetDeeplink();
});
afterEach(() => jest.useRealTimers());

test("follows the notification that launched the app, and starts the service only where notifications are allowed", async () => {
  const url = "zelmor://account/bookings";
  jest.spyOn(engagement, "getLaunchNotification").mockResolvedValue({ url, wasOpened: true });
  const check = jest.spyOn(permissions, "check").mockResolvedValue("denied");

  renderHook(() => useBrazeService(true));
  await act(() => jest.advanceTimersByTimeAsync(149));
  expect(pending()).toBeUndefined();
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect([pending(), isBrazeInitialized()]).toEqual(["account/bookings", false]);

  check.mockResolvedValue("limited");
  renderHook(() => useBrazeService(true));
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(isBrazeInitialized()).toBe(true);
});

test("follows an opened notification, once a second at most, and neither one that has only arrived nor to elsewhere", async () => {
  await jest.advanceTimersByTimeAsync(2000);
  renderHook(() => useBrazeService(false));
  notify({ url: "zelmor://gift-card", wasOpened: false });
  notify({ wasOpened: true });
  for (const url of [
    "https://store.example/apps/details?id=app",
    "https://www.zelmor.example/support/unsubscribe",
    "sms:+33199000100",
  ]) {
    notify({ url, wasOpened: true });
  }
  expect(pending()).toBeUndefined();
  notify({ url: "https://www.zelmor.example/hotels/x?a=1", wasOpened: true });
  notify({ url: "zelmor://gift-card", wasOpened: true });
  expect(useDeeplinkStore.getState().deeplink).toEqual({ path: "hotels/x", params: { a: 1 } });
  await jest.advanceTimersByTimeAsync(1000);
  notify({ url: "zelmor://gift-card", wasOpened: true });
  expect(pending()).toBe("gift-card");
});
