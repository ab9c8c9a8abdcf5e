import { crashReporter } from "@/platform/crash-reporter";
import { device } from "@/platform/device";
import { productAnalytics } from "@/platform/product-analytics";
import { getRemoteConfig, getRemoteConfigValue } from "@/vendors/remote-config/remoteConfig";

import { initAmplitude } from "./initAmplitude";
import { MemoryInfoPlugin } from "./MemoryInfoPlugin";
import { drawSessionReplay, startSessionReplay } from "./sessionReplay";

jest.mock("@/vendors/remote-config/remoteConfig");
jest.mock("@/platform/crash-reporter", () => ({
  crashReporter: { captureMessage: jest.fn(), captureException: jest.fn() },
}));

test("starts once, as soon as there is a key and the service lets it", async () => {
  const start = jest.spyOn(productAnalytics, "start");
  const key = jest.mocked(getRemoteConfigValue) as jest.Mock;
  key.mockReturnValue("   ");
  expect(initAmplitude()).toBe(false);
  expect(jest.mocked(crashReporter.captureMessage).mock.calls).toEqual([
    ["Amplitude left uninitialised: Remote Config has no amplitudeApiKey", "warning"],
  ]);

  key.mockReturnValue(" key ");
  start.mockRejectedValueOnce(new Error("down"));
  initAmplitude();
  await new Promise((resolve) => setTimeout(resolve));
  expect(crashReporter.captureException).toHaveBeenCalledTimes(1);

  expect([initAmplitude(), initAmplitude()]).toEqual([true, true]);
  expect(start.mock.calls).toEqual([["key"], ["key"]]);
});

test.each([
  ["0.5", 0, 0, false],
  [undefined, 0, 0, false],
  [NaN, 0, 0, false],
  [-0.1, 0, 0, false],
  [2, 0.999, 1, true],
  [0.01, 0.005, 0.01, true],
  [0.01, 0.01, 0.01, false],
])("draws the replay at the rate %s with %s", (rate, random, sampleRate, sampled) => {
  expect(drawSessionReplay(rate, () => random)).toEqual({ sampled, sampleRate, reason: "baseline" });
});

test.each([
  [0.2, 0],
  [0.1, 1],
])("records the whole launch when drawn (%s)", async (random, launches) => {
  const replay = jest.spyOn(productAnalytics, "startSessionReplay").mockClear();
  const addPlugin = jest.spyOn(productAnalytics, "addPlugin").mockClear();
  jest.mocked(getRemoteConfig).mockReturnValue({
    amplitude: { sessionReplaySampleRate: 0.2 },
  } as ReturnType<typeof getRemoteConfig>);
  jest.spyOn(Math, "random").mockReturnValueOnce(random);
  await startSessionReplay();
  expect(replay.mock.calls).toEqual(Array(launches).fill([1]));
  const event = await addPlugin.mock.calls[0]?.[0].execute({ event_type: "open" });
  expect(event?.event_properties).toEqual(
    launches ? { replay_reason: "baseline", replay_sample_rate: 0.2 } : undefined,
  );
});

test.each([
  [
    { totalBytes: 4294967296, usedBytes: 1073741824 },
    { total_memory_gb: 4, used_memory_percent: 25 },
  ],
  [{ totalBytes: 0, usedBytes: 0 }, {}],
])("adds the memory figures %j", async (memory, figures) => {
  jest.spyOn(device, "getMemory").mockResolvedValueOnce(memory);
  const event = await new MemoryInfoPlugin().execute({ event_type: "open" });
  expect(event).toEqual({ event_type: "open", event_properties: figures });
});

test("lets an event go on when the memory can't be read", async () => {
  jest.spyOn(device, "getMemory").mockRejectedValueOnce(new Error("no figures"));
  jest.spyOn(console, "error").mockImplementationOnce(() => undefined);
  expect(await new MemoryInfoPlugin().execute({ event_type: "open" })).toEqual({ event_type: "open" });
});
