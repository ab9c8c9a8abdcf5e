import { consentNotice } from "../consent";
import type { ProductAnalytics } from "./types";

/** The kit itself runs here: what it makes of events that wait for its start is what matters. */
jest.mock("@amplitude/plugin-session-replay-react-native", () => ({ SessionReplayPlugin: class {} }));

jest.mock("react-native", () => ({
  Platform: { OS: "ios" },
  NativeModules: {},
  AppState: { currentState: "active", addEventListener: () => ({ remove() {} }) },
}));

const isRefused = jest.spyOn(consentNotice, "isRefused");
const request = jest.fn(async (_address: string, _options?: { body?: string }) => ({
  ok: true,
  status: 200,
  headers: new Headers(),
  json: async () => ({ code: 200 }),
  text: async () => JSON.stringify({ code: 200 }),
}));

function launch(): ProductAnalytics {
  let service!: ProductAnalytics;
  jest.isolateModules(() => {
    jest.doMock("../consent", () => ({ consentNotice }));
    service = jest.requireActual<typeof import("./index.native")>("./index.native").productAnalytics;
  });
  return service;
}

const sent = () =>
  request.mock.calls.flatMap(([, options]) => {
    const { events = [] } = JSON.parse(options?.body ?? "{}") as { events?: { event_type: string }[] };
    return events.map((event) => event.event_type);
  });

beforeAll(() => {
  jest.useFakeTimers();
  globalThis.fetch = request as never;
});

test("a guest who refuses before the start is told of until then, and no further", async () => {
  isRefused.mockReturnValue(false);
  const service = launch();
  service.track("welcome");
  isRefused.mockReturnValue(true);
  service.track("notice_action");
  service.optOut();
  service.track("after");
  const started = service.start("0123456789abcdef0123456789abcdef");
  await jest.advanceTimersByTimeAsync(10_000);
  await started;
  service.track("later");
  await jest.advanceTimersByTimeAsync(10_000);
  expect(sent()).toEqual(["welcome", "notice_action"]);
});

test("at the next launch the kit doesn't start", async () => {
  request.mockClear();
  const service = launch();
  service.track("welcome");
  await service.start("0123456789abcdef0123456789abcdef");
  await jest.advanceTimersByTimeAsync(10_000);
  expect(request).not.toHaveBeenCalled();
});
