import { useSyncExternalStore } from "react";

import { subscribeToClock } from "@/design-system/calendars/useToday";
import { readClockIn } from "@/i18n/clocks";

/** What a clock in `timeZone` shows, as "yyyy-MM-ddTHH:mm"; nothing where the device doesn't know the zone. */
export const useClockIn = (timeZone: string | undefined): string | undefined =>
  useSyncExternalStore(subscribeToClock, () => readClockIn(timeZone, new Date()));
