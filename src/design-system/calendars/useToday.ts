import { useEffect, useState } from "react";

import { todayISODate } from "@/i18n/dates";

const CHECK_MS = 60_000;

/** Today's date on this device. It follows midnight, since some screens stay open for days. */
export function useToday(): string {
  const [today, setToday] = useState(todayISODate);
  useEffect(() => {
    const timer = setInterval(() => setToday(todayISODate()), CHECK_MS);
    return () => clearInterval(timer);
  }, []);
  return today;
}
