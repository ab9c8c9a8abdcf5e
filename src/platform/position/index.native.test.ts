import * as Location from "expo-location";

import { position } from "./index.native";

jest.mock("expo-location", () => ({
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
}));

/** What Android and iPhones say of each guest, see the kit's PermissionsService and EXPermissionsService. */
test.each([
  ["was never asked", { status: "undetermined", canAskAgain: true }, false],
  ["has refused once", { status: "denied", canAskAgain: true }, true],
  ["has refused for good, or allowed it only that time", { status: "denied", canAskAgain: false }, false],
  ["shares their position", { status: "granted", canAskAgain: true }, false],
])("knows who would say their last no: a guest who %s", async (_case, permission, expected) => {
  jest.mocked(Location.getForegroundPermissionsAsync).mockResolvedValue(permission as never);
  await expect(position.isNextRefusalFinal()).resolves.toBe(expected);
});

test.each([
  ["shares only the area", "granted", 0],
  ["has refused once", "denied", 1],
  ["was never asked", "undetermined", 1],
])("a guest who %s is asked for their position (%s: %i times)", async (_case, status, times) => {
  jest.mocked(Location.getForegroundPermissionsAsync).mockResolvedValue({ status } as never);
  const request = jest.mocked(Location.requestForegroundPermissionsAsync).mockClear();
  request.mockResolvedValue({ status: "granted" } as never);
  await expect(position.requestPermission()).resolves.toBe("granted");
  expect(request).toHaveBeenCalledTimes(times);
});
