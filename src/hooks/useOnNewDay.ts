import { useEffect, useEffectEvent, useRef } from "react";

import { useToday } from "@/design-system/calendars/useToday";

/** Runs when a day begins while the page is open, or has begun while the app slept. */
export function useOnNewDay(onNewDay: () => void): void {
  const today = useToday();
  const lastSeen = useRef(today);
  const report = useEffectEvent(onNewDay);
  useEffect(() => {
    if (lastSeen.current === today) return;
    lastSeen.current = today;
    report();
  }, [today]);
}
