import * as Notifications from "expo-notifications";

import { permissions } from "./index.native";

jest.mock("expo-calendar", () => ({}));
jest.mock("expo-location", () => ({}));
jest.mock("expo-notifications", () => ({
  IosAuthorizationStatus: { DENIED: 1, AUTHORIZED: 2, PROVISIONAL: 3, EPHEMERAL: 4 },
  getPermissionsAsync: jest.fn(),
  requestPermissionsAsync: jest.fn(),
}));

test.each([
  [{ granted: true, canAskAgain: true }, "granted"],
  [{ granted: true, canAskAgain: true, ios: { status: 3 } }, "limited"],
  [{ granted: false, canAskAgain: true }, "denied"],
  [{ granted: false, canAskAgain: false, ios: { status: 1 } }, "blocked"],
])("reads %j as %s", async (answer, status) => {
  jest.mocked(Notifications.getPermissionsAsync).mockResolvedValue(answer as never);
  await expect(permissions.check("notifications")).resolves.toBe(status);
});

test("asks for alerts, sounds and badges", async () => {
  jest
    .mocked(Notifications.requestPermissionsAsync)
    .mockResolvedValue({ granted: true, canAskAgain: true } as never);
  await expect(permissions.request("notifications")).resolves.toBe("granted");
  expect(Notifications.requestPermissionsAsync).toHaveBeenCalledWith({
    ios: { allowAlert: true, allowSound: true, allowBadge: true },
  });
});
