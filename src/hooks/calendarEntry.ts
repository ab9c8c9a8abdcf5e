import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { readClockIn } from "@/i18n/clocks";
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
 * The stay, or its day where the hours aren't known. A calendar shows its entries by the device's clock, and where the hotel's
 * time zone isn't known they stand in the device's: the notes keep the hours of the hotel's clock.
 */
export function toCalendarEvent(
  { hotel, offer, ...booking }: BookedStay,
  words: Words,
  timeZone?: string,
): CalendarEvent {
  const { bookingReference, checkinDate, arrivalTime } = booking;
  const hours = getStayHours({ offer, arrivalTime });
  const { start, end } = hours ?? WHOLE_DAY;
  const notes = [hotel?.name, offer?.offerName, `${words.reservationNumber} #${bookingReference}`].filter(
    Boolean,
  );
  return {
    title: `${words.booking} - ${bookingReference}`,
    start: toMoment(checkinDate, start, timeZone),
    end: toMoment(checkinDate, end, timeZone),
    // iPhones refuse an entry in a zone that they don't know.
    timeZone: readClockIn(timeZone, new Date()) && timeZone,
    location: hotel?.address,
    notes: [...notes, ...(hours ? [formatHour(hours.start), formatHour(hours.end)] : [])].join(" - "),
  };
}

export const chooseCalendar = (calendars: DeviceCalendar[]): DeviceCalendar | undefined =>
  calendars.find(({ isPrimary }) => isPrimary) ??
  calendars.find(({ allowsModifications }) => allowsModifications) ??
  calendars[0];
