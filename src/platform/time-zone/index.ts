import type { TimeZone } from "./types";

/** Browsers follow the device by themselves. */
export const timeZone: TimeZone = {
  current: () => undefined,
  restartApp: () => window.location.reload(),
};
