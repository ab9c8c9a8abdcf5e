import * as Sentry from "@sentry/react-native";

import { settings } from "@/settings";

import type { CrashEvent, CrashReporter } from "./types";

/** Without an address the kit drops everything, so what fails has to show in the developer's console. */
const isOn = settings.sentryDsn !== "";

/**
 * Crashes that an iPhone's own part of the kit reports pass no filter. It hands them the addresses of all requests,
 * unless told not to; the kit's types don't know the option.
 */
const ON_IPHONES = { enableNetworkBreadcrumbs: false };

export const crashReporter: CrashReporter = {
  start({ environment, ignoreErrors, beforeSend, beforeBreadcrumb }) {
    if (!isOn) return;
    Sentry.init({
      ...ON_IPHONES,
      dsn: settings.sentryDsn,
      environment,
      debug: false,
      attachStacktrace: true,
      replaysSessionSampleRate: 0,
      replaysOnErrorSampleRate: 0,
      ignoreErrors,
      // The filter changes the fields it knows and leaves the kit's others in place.
      beforeSend: (event, hint) => beforeSend(event as CrashEvent, hint) as typeof event | null,
      beforeBreadcrumb: (breadcrumb) => beforeBreadcrumb(breadcrumb),
    });
  },
  captureException(error, details = {}) {
    if (isOn) Sentry.captureException(error, details);
    else console.warn("[crash-reporter]", details.tags?.context ?? "", error);
  },
  captureMessage(message, level = "info", details = {}) {
    if (isOn) Sentry.captureMessage(message, { level, ...details });
    else console.warn("[crash-reporter]", message);
  },
  addBreadcrumb(breadcrumb) {
    if (isOn) Sentry.addBreadcrumb(breadcrumb);
  },
  wrapRoot: (root) => (isOn ? Sentry.wrap(root) : root),
};
