/** Times of day as guests read them. */
import { set } from "date-fns";

import { formatLocalizedTime, type TimeSlotHours } from "./dates";

/** Hours are never padded: "9:05am" in English, "9:05" in Chinese, "9h05" elsewhere. */
export function formatedTime(date: Date, language: string, hourOnly = false): string {
  const hour = date.getHours();
  const minutes = String(date.getMinutes()).padStart(2, "0");
  if (language === "en") {
    return `${hour % 12 || 12}${hourOnly ? "" : `:${minutes}`}${hour < 12 ? "am" : "pm"}`;
  }
  if (hourOnly) return `${hour}h`;
  return `${hour}${language === "zh-HK" || language === "zh-SG" ? ":" : "h"}${minutes}`;
}

/** "HH:mm" in the form of the language in use. */
export function formatTime(time: string): string {
  const [hours = NaN, minutes = NaN] = time.split(":").map(Number);
  // No day on which clocks change: there, an hour is missing.
  return formatLocalizedTime(new Date(2026, 0, 1, hours, minutes));
}

/** The moments at which a slot begins and ends on `day`, which is today. */
export function parsedTimeslot(
  timeslot: TimeSlotHours | null | undefined,
  day: Date = new Date(),
): { start: Date; end: Date } | undefined {
  if (!timeslot) return undefined;
  const at = ({ hour, minute }: TimeSlotHours["start"]) =>
    set(day, { hours: hour, minutes: minute, seconds: 0, milliseconds: 0 });
  return { start: at(timeslot.start), end: at(timeslot.end) };
}
