/** Days are "yyyy-MM-dd" texts, times of day "HH:mm" texts. */
import type { TimeOfDay } from "@/api/schemas/values";

const DAY = 86_400_000;
const two = (number: number) => String(number).padStart(2, "0");

export const isDay = (text: string | undefined): text is string => /^\d{4}-\d{2}-\d{2}$/.test(text ?? "");

export const dayOf = (date: Date): string =>
  `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;

export const timeOf = (date: Date): string => `${two(date.getHours())}:${two(date.getMinutes())}`;

/** Days since 1970, which count on over months and years. */
export const dayNumber = (day: string): number => Math.floor(Date.parse(`${day}T00:00:00Z`) / DAY);

export const addDays = (day: string, count: number): string =>
  new Date((dayNumber(day) + count) * DAY).toISOString().slice(0, 10);

/** 0 for Sunday to 6 for Saturday. */
export const weekday = (day: string): number => (dayNumber(day) + 4) % 7;

export const minutesOf = (time: string): number => {
  const [hours = 0, minutes = 0] = time.split(":").map(Number);
  return hours * 60 + minutes;
};

export const timeText = ({ hour, minute }: TimeOfDay): string => `${two(hour)}:${two(minute)}`;

export const timeOfDay = (time: string): TimeOfDay => {
  const minutes = minutesOf(time);
  return { hour: Math.floor(minutes / 60), minute: minutes % 60 };
};
