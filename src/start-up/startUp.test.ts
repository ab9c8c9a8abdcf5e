import { initKameleoon } from "@/analytics/experiments/initKameleoon";
import { initAmplitude } from "@/analytics/product/initAmplitude";
import { device } from "@/platform/device";
import { remoteConfigService } from "@/platform/remote-config";
import { setUserForLib } from "@/services/auth/setUserForLib";
import { useAppStore } from "@/stores/useAppStore";

import { startUp } from "./startUp";

jest.mock("@/analytics/experiments/initKameleoon", () => ({ initKameleoon: jest.fn(async () => undefined) }));
jest.mock("@/analytics/product/initAmplitude", () => ({ initAmplitude: jest.fn() }));
jest.mock("@/analytics/product/sessionReplay", () => ({ startSessionReplay: jest.fn() }));
jest.mock("@/services/auth/setUserForLib", () => ({ setUserForLib: jest.fn() }));
jest.mock("@/errors/captureSentryError", () => ({ captureSentryError: jest.fn() }));
jest.mock("@/services/localisation/LocalisationProvider", () => ({ languageReady: Promise.resolve() }));

const START = useAppStore.getInitialState();

beforeEach(() => {
  jest.useFakeTimers();
  useAppStore.setState(START, true);
  jest.spyOn(remoteConfigService, "fetchAndActivate").mockResolvedValue(true);
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/** The second, to the tenth, at which the app was ready. */
async function secondsUntilReady(): Promise<number> {
  void startUp();
  for (let tenths = 0; tenths < 100; tenths++) {
    if (useAppStore.getState().isReady) return tenths / 10;
    await jest.advanceTimersByTimeAsync(100);
  }
  return Infinity;
}

test("takes no less than its minimum", async () => {
  expect(await secondsUntilReady()).toBe(1.5);
});

test("doesn't wait for a service that hangs, which still takes effect when it answers", async () => {
  let answer = (_isNew: boolean) => {};
  jest
    .spyOn(remoteConfigService, "fetchAndActivate")
    .mockReturnValue(new Promise((resolve) => (answer = resolve)));
  jest.mocked(initAmplitude).mockClear();
  expect(await secondsUntilReady()).toBe(4);
  expect(initAmplitude).not.toHaveBeenCalled();
  answer(true);
  await jest.advanceTimersByTimeAsync(0);
  expect(initAmplitude).toHaveBeenCalledTimes(1);
});

test("goes on when every task fails", async () => {
  jest.mocked(setUserForLib).mockImplementationOnce(() => {
    throw new Error("no identity");
  });
  jest.mocked(initKameleoon).mockRejectedValueOnce(new Error("no A/B client"));
  jest.spyOn(remoteConfigService, "fetchAndActivate").mockRejectedValue(new Error("no network"));
  const warning = jest.spyOn(console, "warn").mockImplementation();
  jest.mocked(initAmplitude).mockClear();
  expect(await secondsUntilReady()).toBe(1.5);
  expect(initAmplitude).toHaveBeenCalledTimes(1);
  expect(warning).toHaveBeenCalledWith("RemoteConfig Error", expect.any(Error));
});

test.each([
  ["8.5.9", { showMandatoryVersionModal: true, showRecommendedVersionModal: false }],
  ["8.6.5", { showMandatoryVersionModal: false, showRecommendedVersionModal: true }],
  [undefined, { showMandatoryVersionModal: false, showRecommendedVersionModal: false }],
])("version %s", async (version, expected) => {
  jest.replaceProperty(device, "appVersion", version);
  const active: Record<string, string> = {
    minimumMandatoryVersion: "8.6.1",
    minimumRecommendedVersion: "8.7.0",
  };
  jest.spyOn(remoteConfigService, "getString").mockImplementation((key) => active[key] ?? "");
  await secondsUntilReady();
  expect(useAppStore.getState()).toMatchObject(expected);
});
