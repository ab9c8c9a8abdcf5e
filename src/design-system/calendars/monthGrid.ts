/** Days are ISO texts ("2024-05-03"), which sort as days do. */
import { addMonths, eachDayOfInterval, endOfMonth, startOfMonth } from "date-fns";

import { parseISODate, toISODate } from "@/i18n/dates";

/** The current month and six later ones; `maxDate` counts only within them. */
const MONTH_COUNT = 7;

/** 0 is Sunday. */
export type FirstWeekday = 0 | 1;

/** Turns a list of seven that starts with Sunday. */
export function fromFirstWeekday<Item>(sundayFirst: readonly Item[], firstWeekday: FirstWeekday): Item[] {
  return [...sundayFirst.slice(firstWeekday), ...sundayFirst.slice(0, firstWeekday)];
}

/** The first day of each month on offer. */
export function getMonths(today: string): string[] {
  const first = startOfMonth(parseISODate(today));
  return Array.from({ length: MONTH_COUNT }, (_, index) => toISODate(addMonths(first, index)));
}

/** Rows of seven; a place that belongs to a neighbouring month is empty. */
export function getWeeks(month: string, firstWeekday: FirstWeekday): (string | undefined)[][] {
  const start = parseISODate(month);
  const leading = (start.getDay() - firstWeekday + 7) % 7;
  const days = eachDayOfInterval({ start, end: endOfMonth(start) }).map(toISODate);
  const weekCount = Math.ceil((leading + days.length) / 7);
  return Array.from({ length: weekCount }, (_, week) =>
    Array.from({ length: 7 }, (_, place) => days[week * 7 + place - leading]),
  );
}

interface Bounds {
  minDate: string;
  maxDate: string;
  /** Without it every day between the bounds can be chosen. */
  enabledDates?: ReadonlySet<string>;
}

export function isDayDisabled(day: string, { minDate, maxDate, enabledDates }: Bounds): boolean {
  return day < minDate || day > maxDate || (enabledDates !== undefined && !enabledDates.has(day));
}
