import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { TimeOfDay } from "@/api/schemas/values";
import type { CalendarEvent, DeviceCalendar } from "@/platform/calendar/types";
import { getSlidingDuration, getSlidingStay } from "@/services/search/stayDurations";

type BookedStay = Pick<TunnelBookingDTO, "bookingReference" | "checkinDate" | "arrivalTime"> & {
  hotel: Pick<TunnelBookingDTO["hotel"], "name" | "address">;
  offer: Pick<TunnelBookingDTO["offer"], "offerName" | "timeslot" | "isDurationOverride" | "duration">;
};

interface Words {
  booking: string;
  reservationNumber: string;
}

const MIDNIGHT: TimeOfDay = { hour: 0, minute: 0 };
const WHOLE_DAY = { start: MIDNIGHT, end: MIDNIGHT };

/** The stay in the device's time, or its day where the hours aren't known. A slot that ends at midnight, or later in the night, ends on the next day. */
export function toCalendarEvent({ hotel, offer, ...booking }: BookedStay, words: Words): CalendarEvent {
  const { bookingReference, checkinDate, arrivalTime } = booking;
  const timeslot = getHours(offer, arrivalTime);
  const start = toDate(checkinDate, timeslot.start);
  const sameDayEnd = toDate(checkinDate, timeslot.end);
  return {
    title: `${words.booking} - ${bookingReference}`,
    start,
    end: sameDayEnd > start ? sameDayEnd : toDate(checkinDate, timeslot.end, 1),
    location: hotel.address,
    notes: `${hotel.name} - ${offer.offerName} - ${words.reservationNumber} #${bookingReference}`,
  };
}

/** Of a sliding stay the slot only says when it may begin and must end. Hours of the next day count on from 24. */
function getHours(offer: BookedStay["offer"], arrivalTime: string | null | undefined) {
  const { timeslot } = offer;
  if (!timeslot) return WHOLE_DAY;
  const duration = getSlidingDuration(offer);
  if (duration === null || !arrivalTime) return timeslot;
  const { arrival, checkout } = getSlidingStay(timeslot, arrivalTime, duration);
  const isInTheNight = arrival < timeslot.start.hour * 60 + timeslot.start.minute;
  const hour = isInTheNight ? 24 : 0;
  return { start: { hour, minute: arrival }, end: { hour, minute: checkout } };
}

function toDate(day: string, { hour, minute }: TimeOfDay, daysLater = 0): Date {
  const [year = 0, month = 1, date = 1] = day.split("-").map(Number);
  return new Date(year, month - 1, date + daysLater, hour, minute);
}

export const chooseCalendar = (calendars: DeviceCalendar[]): DeviceCalendar | undefined =>
  calendars.find(({ isPrimary }) => isPrimary) ??
  calendars.find(({ allowsModifications }) => allowsModifications) ??
  calendars[0];
