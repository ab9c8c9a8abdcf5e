import { consentNotice } from "../consent";
import { productAnalytics } from "./index.native";

/** Both kits run here. Android's side of the recorder takes no call without a session's number. */
const mockSetup = jest.fn(async (...args: unknown[]) => {
  if (typeof args[2] !== "number") throw new Error(`A number was expected, not ${String(args[2])}`);
});
jest.mock("react-native", () => ({
  Platform: { OS: "android", select: ({ android }: { android?: unknown }) => android },
  NativeModules: {
    PluginSessionReplayReactNative: {
      setup: (...args: unknown[]) => mockSetup(...args),
      getSessionId: async () => 1,
      setSessionId: async () => undefined,
      getSessionReplayProperties: async () => ({}),
    },
  },
  AppState: { currentState: "active", addEventListener: () => ({ remove() {} }) },
  requireNativeComponent: () => "View",
}));

const request = jest.fn(async (_address: string, _options?: { body?: string }) => ({
  ok: true,
  status: 200,
  headers: new Headers(),
  json: async () => ({ code: 200 }),
  text: async () => JSON.stringify({ code: 200 }),
}));

test("a first launch that is recorded sends its events as any other", async () => {
  jest.useFakeTimers();
  jest.spyOn(console, "log").mockReturnValue();
  jest.spyOn(consentNotice, "isRefused").mockReturnValue(false);
  globalThis.fetch = request as never;
  productAnalytics.track("welcome");
  const started = productAnalytics.start("0123456789abcdef0123456789abcdef");
  const recorded = productAnalytics.startSessionReplay(1);
  await jest.advanceTimersByTimeAsync(10_000);
  await Promise.all([started, recorded]);
  const sent = request.mock.calls.map(([, options]) => options?.body).join();
  expect(mockSetup).toHaveBeenCalledTimes(1);
  expect(sent).toContain('"event_type":"welcome"');
});
