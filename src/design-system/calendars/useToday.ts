import { useSyncExternalStore } from "react";

import { todayISODate } from "@/i18n/dates";
import { appState } from "@/platform/app-state";

const CHECK_MS = 60_000;

/**
 * For `useSyncExternalStore`, whose second function reads what depends on the time. Some screens stay open for days, also
 * while the app sleeps in the background.
 */
export function subscribeToClock(onTick: () => void): () => void {
  const timer = setInterval(onTick, CHECK_MS);
  const unsubscribe = appState.subscribe(onTick);
  return () => {
    clearInterval(timer);
    unsubscribe();
  };
}

/** Today's date on this device; follows midnight. */
export const useToday = (): string => useSyncExternalStore(subscribeToClock, todayISODate);
