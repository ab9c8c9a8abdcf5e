import * as Amplitude from "@amplitude/analytics-react-native";

import { crashReporter } from "../crash-reporter";
import { productAnalytics } from "./index.native";

jest.mock("@amplitude/analytics-react-native", () => {
  const done = () => ({ promise: Promise.resolve() });
  class Identify {
    operations: unknown[] = [];
    set(...change: unknown[]) {
      this.operations.push(["set", ...change]);
    }
    unset(...change: unknown[]) {
      this.operations.push(["unset", ...change]);
    }
  }
  return { Identify, init: jest.fn(done), add: jest.fn(done), track: jest.fn(done), identify: jest.fn(done) };
});
jest.mock("@amplitude/plugin-session-replay-react-native", () => ({
  SessionReplayPlugin: class {
    constructor(config: unknown) {
      Object.assign(this, { config });
    }
  },
}));

const kit = jest.mocked(Amplitude);

test("starts in the EU, without a user, cookies and the id for advertising", async () => {
  await productAnalytics.start("key");
  expect(kit.init).toHaveBeenCalledWith("key", undefined, {
    serverZone: "EU",
    trackingSessionEvents: true,
    disableCookies: true,
    trackingOptions: { adid: false },
    optOut: false,
  });
});

test("records the session at the rate given, without its texts", async () => {
  await productAnalytics.startSessionReplay(1);
  const config = { sampleRate: 1, privacyConfig: { maskLevel: "conservative" }, enableRemoteConfig: false };
  expect(kit.add).toHaveBeenCalledWith(expect.objectContaining({ config }));
});

test("sets and unsets user properties in the order given", () => {
  productAnalytics.identify({ set: { b: 1, a: "x" }, unset: ["old"] });
  expect(kit.identify.mock.calls[0]?.[0]).toMatchObject({
    operations: [
      ["set", "b", 1],
      ["set", "a", "x"],
      ["unset", "old"],
    ],
  });
});

test("keeps a failure from the caller and reports it once", async () => {
  const report = jest.spyOn(crashReporter, "captureException");
  kit.track.mockImplementation(() => {
    throw new Error("broken kit");
  });
  productAnalytics.track("first");
  productAnalytics.track("second");
  await Promise.resolve();
  expect(kit.track).toHaveBeenCalledTimes(2);
  expect(report).toHaveBeenCalledTimes(1);
});
