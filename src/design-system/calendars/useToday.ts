import { useEffect, useState } from "react";

import { todayISODate } from "@/i18n/dates";
import { appState } from "@/platform/app-state";

const CHECK_MS = 60_000;

/**
 * Today's date on this device. It follows midnight, since some screens stay open for days, also while the app slept in
 * the background.
 */
export function useToday(): string {
  const [today, setToday] = useState(todayISODate);
  useEffect(() => {
    const check = () => setToday(todayISODate());
    const timer = setInterval(check, CHECK_MS);
    const unsubscribe = appState.subscribe(check);
    return () => {
      clearInterval(timer);
      unsubscribe();
    };
  }, []);
  return today;
}
