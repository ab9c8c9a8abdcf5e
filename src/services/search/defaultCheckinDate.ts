import { addDays } from "date-fns";

import { toISODate } from "@/i18n/dates";

/**
 * Today, or tomorrow once the market's cut-off ("15:00") has passed; nothing without a cut-off.
 * A caller that runs while a component draws passes the time in.
 */
export function getDefaultCheckinDate(
  timeBeforeTomorrow: string | null | undefined,
  now = new Date(),
): string | undefined {
  if (timeBeforeTomorrow === undefined) return undefined;
  const [hours = NaN, minutes = NaN] = (timeBeforeTomorrow ?? "").split(":").map(Number);
  // An unreadable cut-off is a time that never passes.
  const isPast = now.getHours() * 60 + now.getMinutes() > hours * 60 + minutes;
  return toISODate(isPast ? addDays(now, 1) : now);
}
