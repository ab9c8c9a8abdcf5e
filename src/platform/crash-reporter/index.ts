import { journal } from "../journal";
import type { CrashEvent, CrashReporter, CrashReporterOptions } from "./types";

let options: CrashReporterOptions | undefined;

/** As the kit does: ignored texts and the filter first, then what is left is sent. */
function send(event: CrashEvent, originalException?: unknown) {
  const message = event.message ?? "";
  const isIgnored = options?.ignoreErrors.some((pattern) =>
    typeof pattern === "string" ? message.includes(pattern) : pattern.test(message),
  );
  if (isIgnored) return;
  const report = options ? options.beforeSend(event, { originalException }) : event;
  if (report) journal.write({ service: "crash-reporter", name: "event", payload: report });
}

export const crashReporter: CrashReporter = {
  start(startOptions) {
    options = startOptions;
    // The kit hears of crashes by itself, too.
    window.addEventListener("error", ({ error }) =>
      crashReporter.captureException(error, { level: "fatal" }),
    );
  },
  captureException(error, { level = "error", ...details } = {}) {
    const message = error instanceof Error ? `${error.name}: ${error.message}` : String(error);
    send({ message, level, ...details }, error);
  },
  captureMessage(message, level = "info", details) {
    send({ message, level, ...details });
  },
  addBreadcrumb(breadcrumb) {
    journal.write({
      service: "crash-reporter",
      name: "breadcrumb",
      payload: options?.beforeBreadcrumb(breadcrumb) ?? breadcrumb,
    });
  },
  wrapRoot: (root) => root,
};
