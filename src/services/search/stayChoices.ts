/** The hours and lengths of stay that a guest can filter by. */
import type { Formatter } from "@/i18n/formatter";

export interface FilterChoice<Value> {
  value: Value;
  label: string;
}

/** By what the search record stores. */
const HOURS = {
  "6am": 6,
  "7am": 7,
  "8am": 8,
  "9am": 9,
  "10am": 10,
  "11am": 11,
  "12pm": 12,
  "1pm": 13,
  "2pm": 14,
  "3pm": 15,
  "4pm": 16,
  "5pm": 17,
  "6pm": 18,
  "7pm": 19,
  "8pm": 20,
  "9pm": 21,
};

const MOST_HOURS = 9;

/**
 * English guests read "3 pm" whatever their device's clock, the others the usual time of their language. Reckoned in
 * UTC, since the phones' script engine and its `Intl` can hold different offsets for one and the same day.
 */
export function getHourEntries({ formatTime }: Formatter, language: string): FilterChoice<string>[] {
  const form: Intl.DateTimeFormatOptions =
    language === "en" ? { hour: "numeric", hourCycle: "h12" } : { hour: "numeric", minute: "numeric" };
  return Object.entries(HOURS).map(([value, hours]) => ({
    value,
    label: formatTime(Date.UTC(2026, 0, 1, hours), { ...form, timeZone: "UTC" }),
  }));
}

export const getDurationEntries = (): FilterChoice<number>[] =>
  Array.from({ length: MOST_HOURS }, (_, index) => ({ value: index + 1, label: `${index + 1}h` }));
