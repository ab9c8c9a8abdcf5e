/** From when to when a guest stays, for every place that tells it. */
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { TimeOfDay } from "@/api/schemas/values";
import { findMomentIn } from "@/i18n/clocks";
import { parseISODate } from "@/i18n/dates";
import { formatTime } from "@/i18n/times";

import { getSlidingDuration, getSlidingStay } from "../search/stayDurations";

type Offer = Partial<Pick<TunnelBookingDTO["offer"], "timeslot" | "isDurationOverride" | "duration">>;

interface Stay {
  offer?: Offer | null;
  arrivalTime?: string | null;
}

/** Hours of the next day count on from 24. */
export interface StayHours {
  start: TimeOfDay;
  end: TimeOfDay;
}

const HOUR = 60;
const DAY = 24 * HOUR;
const MINUTE_MS = 60_000;

const minutesOf = ({ hour, minute }: TimeOfDay) => hour * HOUR + minute;
const toTime = (minutes: number): TimeOfDay => ({
  hour: Math.floor(minutes / HOUR),
  minute: minutes % HOUR,
});

/**
 * The hours of the time slot; of a sliding stay the slot only says when it may begin and must end, so that its own hours
 * follow from the arrival, once that is known. Nothing without a slot.
 */
export function getStayHours({ offer, arrivalTime }: Stay): StayHours | undefined {
  const timeslot = offer?.timeslot;
  if (!timeslot) return undefined;
  const begin = minutesOf(timeslot.start);
  const duration = getSlidingDuration(offer);
  if (duration === null || !arrivalTime) {
    const end = minutesOf(timeslot.end);
    return { start: toTime(begin), end: toTime(end > begin ? end : end + DAY) };
  }
  const { arrival, checkout } = getSlidingStay(timeslot, arrivalTime, duration);
  const nextDay = arrival < begin ? DAY : 0;
  return { start: toTime(arrival + nextDay), end: toTime(checkout + nextDay) };
}

/** One end of a stay by the hotel's calendar and clock, as far as they are known. */
export interface StayBound {
  /** "yyyy-MM-dd" */
  day?: string;
  /** Written in the guest's language. */
  time?: string;
}

/** When a stay begins and ends. Who comes to a night's stay after midnight comes a day after its check-in date. */
export function getStayBounds(
  booking: Stay & { checkinDate?: string | null },
): Record<keyof StayHours, StayBound> {
  // Days are counted in UTC, whatever the clocks do where the guest is.
  const firstDay = Date.parse(booking.checkinDate?.slice(0, 10) ?? "");
  const hours = getStayHours(booking);
  const toBound = (time: TimeOfDay | undefined): StayBound => {
    const day = firstDay + Math.floor((time?.hour ?? 0) / 24) * DAY * MINUTE_MS;
    return {
      day: Number.isNaN(day) ? undefined : new Date(day).toISOString().slice(0, 10),
      time: time && formatHour(time),
    };
  };
  return { start: toBound(hours?.start), end: toBound(hours?.end) };
}

export const formatHour = ({ hour, minute }: TimeOfDay): string => formatTime(`${hour % 24}:${minute}`);

/** The moment of an hour of the stay: by the clocks of the hotel's time zone where it is known, else by the device's. */
export function toMoment(checkinDate: string, { hour, minute }: TimeOfDay, timeZone?: string): Date {
  const day = parseISODate(checkinDate.slice(0, 10));
  const time = [day.getFullYear(), day.getMonth(), day.getDate(), hour, minute] as const;
  return findMomentIn(timeZone, new Date(Date.UTC(...time))) ?? new Date(...time);
}

/** When a stay ends, in the device's time; without hours, when its day does. */
export function getStayEnd(booking: Stay & Pick<TunnelBookingDTO, "checkinDate">): Date {
  return toMoment(booking.checkinDate, getStayHours(booking)?.end ?? { hour: 23, minute: 59 });
}

export const bookingCheckoutIso = (booking: Parameters<typeof getStayEnd>[0]): string =>
  getStayEnd(booking).toISOString();
