import { useSyncExternalStore } from "react";

import { subscribeToClock } from "@/design-system/calendars/useToday";
import { todayISODate } from "@/i18n/dates";
import { useRemoteConfig } from "@/vendors/remote-config/remoteConfig";

import { getDefaultCheckinDate } from "./defaultCheckinDate";

/** The day for which hotels are offered unasked: today or, past the market's cut-off, tomorrow. Follows the clock. */
export function useDefaultCheckinDate(): string {
  const { timeBeforeTomorrow } = useRemoteConfig();
  return useSyncExternalStore(
    subscribeToClock,
    () => getDefaultCheckinDate(timeBeforeTomorrow) ?? todayISODate(),
  );
}
