import { act, renderHook } from "@testing-library/react";

import { abClient } from "@/platform/ab-client";
import { consentNotice } from "@/platform/consent";
import { device } from "@/platform/device";
import { engagement } from "@/platform/engagement";
import { permissions } from "@/platform/permissions";
import { push } from "@/platform/push";
import { useAuthStore, type AuthData } from "@/stores/useAuthStore";

import { usePermission } from "./usePermission";

jest.mock("@/platform/ab-client", () => ({
  abClient: { getVisitorCode: () => "v", trackConversion: jest.fn() },
}));
jest.mock("@/platform/device", () => ({ device: { isPhysical: true } }));
jest.mock("@/platform/engagement", () => ({
  engagement: {
    start: jest.fn(),
    setUser: jest.fn(),
    eraseUser: jest.fn(),
    registerPushToken: jest.fn(),
    flush: jest.fn(),
  },
}));
jest.mock("@/platform/permissions", () => ({ permissions: { check: jest.fn(), request: jest.fn() } }));
jest.mock("@/platform/push", () => ({ push: { getDeviceToken: jest.fn(), setChannel: jest.fn() } }));

const profile = { email: "ada@example.org", firstName: "Ada", lastName: "L", phoneNumber: "+33612345678" };
const session = { user: { ...profile, uuid: "acc-1", id: 7 } } as AuthData;

/** The service as a new launch finds it: not started. */
function newLaunch() {
  let braze!: typeof import("@/vendors/engagement/braze");
  let notifications!: typeof import("./useNotification");
  const shared = {
    "@/stores/useAuthStore": { useAuthStore },
    "@/platform/consent": { consentNotice },
    "@/platform/engagement": { engagement },
    "@/platform/permissions": { permissions },
    "@/platform/push": { push },
    "@/platform/device": { device },
    "@/platform/ab-client": { abClient },
  };
  jest.isolateModules(() => {
    for (const [name, module] of Object.entries(shared)) jest.doMock(name, () => module);
    braze = require("@/vendors/engagement/braze");
    notifications = require("./useNotification");
  });
  return { ...braze, ...notifications };
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(push.getDeviceToken).mockResolvedValue("token");
  jest.mocked(push.setChannel).mockResolvedValue();
  useAuthStore.getState().reset();
});

test("starts the service once and tells it who is signed in", async () => {
  const { applyBrazeIdentity, ensureBrazeInitialized, registerBrazePushToken } = newLaunch();
  useAuthStore.getState().setData(session);
  applyBrazeIdentity();
  await registerBrazePushToken();
  expect(engagement.setUser).not.toHaveBeenCalled();
  expect(push.getDeviceToken).not.toHaveBeenCalled();

  ensureBrazeInitialized();
  ensureBrazeInitialized();
  expect(engagement.start).toHaveBeenCalledTimes(1);
  expect(jest.mocked(engagement.setUser).mock.calls).toEqual([[{ ...profile, id: "acc-1" }]]);

  useAuthStore.getState().reset();
  applyBrazeIdentity();
  expect(engagement.setUser).toHaveBeenCalledTimes(1);
});

test("after a refusal only notifications and the deletion of an account start the service", () => {
  jest.spyOn(consentNotice, "isRefused").mockReturnValue(true);
  const { ensureBrazeInitialized, startForNotifications } = newLaunch();
  ensureBrazeInitialized();
  expect(engagement.start).not.toHaveBeenCalled();
  startForNotifications();
  expect(engagement.start).toHaveBeenCalledTimes(1);

  const { ensureBrazeInitialized: start, eraseBrazeUser } = newLaunch();
  eraseBrazeUser("acc-1");
  expect(engagement.start).toHaveBeenCalledTimes(2);
  expect(engagement.eraseUser).toHaveBeenCalledWith("acc-1");
  jest.mocked(consentNotice.isRefused).mockRestore();
  start();
  expect(engagement.start).toHaveBeenCalledTimes(2);
});

test.each([
  ["granted", true, 353861, 1],
  ["limited", false, 353861, 1],
  ["denied", false, 353860, 0],
  ["blocked", false, 353860, 0],
  ["unavailable", false, undefined, 0],
] as const)("notifications %s: allowed in full %s", async (status, isAllowed, goalId, registrations) => {
  jest.mocked(permissions.request).mockResolvedValue(status);
  expect(await newLaunch().requestNotificationPermissions()).toBe(isAllowed);
  expect(jest.mocked(abClient.trackConversion).mock.lastCall?.[0].goalId).toBe(goalId);
  expect(engagement.registerPushToken).toHaveBeenCalledTimes(registrations);
  expect(push.setChannel).toHaveBeenCalledTimes(1);
});

test.each([
  ["granted", "granted", true, "onGranted"],
  ["denied", "granted", true, "onGranted"],
  ["denied", "denied", "not-requested", "onDenied"],
  ["denied", "blocked", "not-requested", "onBlocked"],
  ["blocked", "granted", "not-requested", "onBlocked"],
] as const)("a permission that is %s, and %s when asked for", async (status, answer, isEnabled, callback) => {
  jest.mocked(permissions.check).mockResolvedValue(status);
  jest.mocked(permissions.request).mockResolvedValue(answer);
  const calls: string[] = [];
  const { result } = renderHook(() =>
    usePermission({
      permission: "calendar",
      checkAutomatically: true,
      onGranted: () => calls.push("onGranted"),
      onDenied: () => calls.push("onDenied"),
      onBlocked: () => calls.push("onBlocked"),
    }),
  );
  await act(async () => {});
  expect(calls).toEqual([callback]);
  expect(result.current.isEnabled).toBe(isEnabled);
});
