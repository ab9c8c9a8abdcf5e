import { getApps } from "@react-native-firebase/app";

import { remoteConfigService } from "./index.native";

const mockService = {
  settings: { fetchTimeoutMillis: 60000, minimumFetchIntervalMillis: 0 },
  defaultConfig: {},
};

jest.mock("@react-native-firebase/app", () => ({ getApps: jest.fn() }));
jest.mock("@react-native-firebase/remote-config", () => ({
  getRemoteConfig: () => mockService,
  fetchAndActivate: async () => true,
  getString: (_service: unknown, key: string) => (key === "switch" ? "true" : "remote"),
  getAll: () => ({ remote: {} }),
}));

test("sets the service up and reads from it", async () => {
  jest.mocked(getApps).mockReturnValue([{}] as never);
  await remoteConfigService.setMinimumFetchInterval(3600000);
  await remoteConfigService.setDefaults({ key: "own" });
  expect(mockService).toEqual({
    settings: { fetchTimeoutMillis: 60000, minimumFetchIntervalMillis: 3600000 },
    defaultConfig: { key: "own" },
  });
  expect(await remoteConfigService.fetchAndActivate()).toBe(true);
  expect(remoteConfigService.getString("key")).toBe("remote");
  expect(remoteConfigService.getBoolean("switch")).toBe(true);
});

test("answers with the app's own values in a build without the service", async () => {
  jest.mocked(getApps).mockReturnValue([]);
  await remoteConfigService.setDefaults({ key: "own" });
  expect(await remoteConfigService.fetchAndActivate()).toBe(false);
  expect([remoteConfigService.getString("key"), remoteConfigService.getString("other")]).toEqual(["own", ""]);
  expect(remoteConfigService.getKeys()).toEqual(["key"]);
});
