import appsFlyer from "react-native-appsflyer";

import { consentNotice } from "../consent";
import { attribution } from "./index.native";

jest.mock("@/settings", () => ({ settings: { appsflyerDevKey: "dev-key", appsflyerAppId: "1234567890" } }));
jest.mock("react-native-appsflyer", () => ({
  initSdk: jest.fn(async () => "ok"),
  onDeepLink: jest.fn(() => () => undefined),
  logEvent: jest.fn(async () => "ok"),
  getAppsFlyerUID: jest.fn(),
  anonymizeUser: jest.fn(),
  setCustomerUserId: jest.fn(),
  sendPushNotificationData: jest.fn(),
}));
const kit = jest.mocked(appsFlyer);

test("starts with the links on, and says when it can't", async () => {
  await attribution.start();
  expect(kit.initSdk).toHaveBeenCalledWith({
    devKey: "dev-key",
    appId: "1234567890",
    isDebug: false,
    onDeepLinkListener: true,
  });
  kit.initSdk.mockRejectedValueOnce(new Error("refused") as never);
  await expect(attribution.start()).rejects.toThrow("refused");
});

test("delivers links, also one that the kit can't read", () => {
  const listener = jest.fn();
  attribution.onLink(listener);
  const deliver = kit.onDeepLink.mock.calls[0]![0] as (link: unknown) => void;
  deliver({ deepLinkStatus: "FOUND", isDeferred: true, data: { deep_link_value: "zelmor://hotels/x" } });
  deliver(new Error("Invalid data structure"));
  expect(listener.mock.calls.map(([link]) => link)).toEqual([
    { status: "FOUND", isDeferred: true, data: { deep_link_value: "zelmor://hotels/x" } },
    { status: "ERROR", isDeferred: false, data: {} },
  ]);
});

test("logs a lost event and goes on", async () => {
  const log = jest.spyOn(console, "error").mockImplementation(() => undefined);
  kit.logEvent.mockImplementationOnce(() => {
    throw new Error("broken kit");
  });
  await attribution.logEvent("af_login", {});
  expect(log).toHaveBeenCalledTimes(1);
});

test("gives the device id or the reason why there is none", async () => {
  kit.getAppsFlyerUID.mockImplementationOnce((answer) => answer(undefined as never, "uid"));
  await expect(attribution.getDeviceId()).resolves.toBe("uid");
  kit.getAppsFlyerUID.mockImplementationOnce((answer) => answer(new Error("none"), ""));
  await expect(attribution.getDeviceId()).rejects.toThrow("none");
});

test("starts without a name for a guest who has refused, and tells nothing of them", async () => {
  jest.clearAllMocks();
  jest.spyOn(consentNotice, "isRefused").mockImplementation((vendor) => vendor === "appsflyer");
  await attribution.start();
  const [anonymized, started] = [kit.anonymizeUser, kit.initSdk].map(
    (call) => call.mock.invocationCallOrder[0]!,
  );
  expect(anonymized).toBeLessThan(started!);
  expect(kit.anonymizeUser).toHaveBeenCalledWith(true, expect.anything());

  attribution.setUserId("acc-1");
  await attribution.logEvent("af_login", {});
  attribution.sendPushPayload({});
  expect(kit.setCustomerUserId.mock.calls.map(([id]) => id)).toEqual([""]);
  expect(kit.logEvent).not.toHaveBeenCalled();
  expect(kit.sendPushNotificationData).not.toHaveBeenCalled();
});
