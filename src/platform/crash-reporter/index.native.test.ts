import * as Sentry from "@sentry/react-native";

import type { CrashReporter } from "./types";

jest.mock("@sentry/react-native", () => ({ init: jest.fn(), captureException: jest.fn() }));

function load(sentryDsn: string): CrashReporter {
  jest.doMock("@/settings", () => ({ settings: { sentryDsn } }));
  let reporter: CrashReporter | undefined;
  jest.isolateModules(() => {
    jest.doMock("@sentry/react-native", () => Sentry);
    reporter = jest.requireActual<typeof import("./index.native")>("./index.native").crashReporter;
  });
  return reporter!;
}
const options = {
  environment: "production",
  ignoreErrors: ["Code=640"],
  beforeSend: () => null,
  beforeBreadcrumb: <Crumb>(breadcrumb: Crumb) => breadcrumb,
};

test("sends through the filter, and records no sessions", () => {
  load("https://0@reports.example/1").start(options);
  const given = jest.mocked(Sentry.init).mock.calls[0]![0];
  expect(given).toMatchObject({
    dsn: "https://0@reports.example/1",
    environment: "production",
    attachStacktrace: true,
    enableNetworkBreadcrumbs: false,
    replaysSessionSampleRate: 0,
    replaysOnErrorSampleRate: 0,
    ignoreErrors: ["Code=640"],
  });
  expect(given.beforeSend!({ type: undefined }, {})).toBeNull();
});

test("shows failures in the console of a build without an address", () => {
  const log = jest.spyOn(console, "warn").mockImplementation(() => undefined);
  const reporter = load("");
  reporter.captureException(new Error("x"), { tags: { context: "Loading" } });
  expect(Sentry.captureException).not.toHaveBeenCalled();
  expect(log).toHaveBeenCalledWith("[crash-reporter]", "Loading", new Error("x"));
});
