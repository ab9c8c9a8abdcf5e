import * as Location from "expo-location";
import { NativeModules } from "react-native";

import { position } from "./index.native";

jest.mock("expo-location", () => ({
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
}));

test("knows who would say their last no: Android's word counts, and iPhones have none", async () => {
  // To the location kit, who allowed it only that time looks like this as well.
  const refusal = { status: "denied", canAskAgain: true };
  jest.mocked(Location.getForegroundPermissionsAsync).mockResolvedValue(refusal as never);
  await expect(position.isNextRefusalFinal()).resolves.toBe(false);
  const shouldShowRequestPermissionRationale = jest.fn();
  NativeModules.PermissionsAndroid = { shouldShowRequestPermissionRationale };
  for (const wantsReason of [true, false]) {
    shouldShowRequestPermissionRationale.mockResolvedValue(wantsReason);
    await expect(position.isNextRefusalFinal()).resolves.toBe(wantsReason);
  }
  delete NativeModules.PermissionsAndroid;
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
