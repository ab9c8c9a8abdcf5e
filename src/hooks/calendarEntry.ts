import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { CalendarEvent, DeviceCalendar } from "@/platform/calendar/types";
import { formatHour, getStayHours, toMoment } from "@/services/bookings/stayHours";

type BookedStay = Pick<TunnelBookingDTO, "bookingReference" | "checkinDate" | "arrivalTime"> & {
  hotel: Pick<TunnelBookingDTO["hotel"], "name" | "address">;
  offer: Pick<TunnelBookingDTO["offer"], "offerName" | "timeslot" | "isDurationOverride" | "duration">;
};

interface Words {
  booking: string;
  reservationNumber: string;
}

const WHOLE_DAY = { start: { hour: 0, minute: 0 }, end: { hour: 24, minute: 0 } };

/**
 * The stay in the device's time, or its day where the hours aren't known. A calendar moves its entries with the device from
 * one time zone to the next, and nothing says in which one the hotel lies: the notes keep the hours of the hotel's clock.
 */
export function toCalendarEvent({ hotel, offer, ...booking }: BookedStay, words: Words): CalendarEvent {
  const { bookingReference, checkinDate, arrivalTime } = booking;
  const hours = getStayHours({ offer, arrivalTime });
  const { start, end } = hours ?? WHOLE_DAY;
  const notes = [hotel.name, offer.offerName, `${words.reservationNumber} #${bookingReference}`];
  return {
    title: `${words.booking} - ${bookingReference}`,
    start: toMoment(checkinDate, start),
    end: toMoment(checkinDate, end),
    location: hotel.address,
    notes: [...notes, ...(hours ? [formatHour(hours.start), formatHour(hours.end)] : [])].join(" - "),
  };
}

export const chooseCalendar = (calendars: DeviceCalendar[]): DeviceCalendar | undefined =>
  calendars.find(({ isPrimary }) => isPrimary) ??
  calendars.find(({ allowsModifications }) => allowsModifications) ??
  calendars[0];
