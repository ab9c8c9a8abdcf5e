import * as Analytics from "@react-native-firebase/analytics";
import { getApps } from "@react-native-firebase/app";

import { appAnalytics } from "./index.native";

jest.mock("@react-native-firebase/app", () => ({ getApps: jest.fn(() => [{}]) }));
jest.mock("@react-native-firebase/analytics", () => ({
  getAnalytics: () => "analytics",
  logEvent: jest.fn(),
  logScreenView: jest.fn(),
  setUserId: jest.fn(),
  setAnalyticsCollectionEnabled: jest.fn(),
}));

beforeEach(() => jest.clearAllMocks());

test.each([
  [() => appAnalytics.logEvent("share", { a: 1 }), "logEvent", ["share", { a: 1 }]],
  [
    () => appAnalytics.logScreenView({ screenName: "/hotel/x", screenClass: "/hotel/x" }),
    "logScreenView",
    [{ screen_name: "/hotel/x", screen_class: "/hotel/x" }],
  ],
  [() => appAnalytics.setUserId("id"), "setUserId", ["id"]],
  [() => appAnalytics.setCollectionEnabled(false), "setAnalyticsCollectionEnabled", [false]],
] as const)("hands over call %#", async (call, operation, values) => {
  await call();
  expect(Analytics[operation]).toHaveBeenCalledWith("analytics", ...values);
});

test("stays off in a build without Google's services files", async () => {
  jest.mocked(getApps).mockReturnValueOnce([]);
  await appAnalytics.logEvent("share");
  expect(Analytics.logEvent).not.toHaveBeenCalled();
});
