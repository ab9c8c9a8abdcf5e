import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { CalendarEvent, DeviceCalendar } from "@/platform/calendar/types";
import { getStayHours, toMoment } from "@/services/bookings/stayHours";

type BookedStay = Pick<TunnelBookingDTO, "bookingReference" | "checkinDate" | "arrivalTime"> & {
  hotel: Pick<TunnelBookingDTO["hotel"], "name" | "address">;
  offer: Pick<TunnelBookingDTO["offer"], "offerName" | "timeslot" | "isDurationOverride" | "duration">;
};

interface Words {
  booking: string;
  reservationNumber: string;
}

const WHOLE_DAY = { start: { hour: 0, minute: 0 }, end: { hour: 24, minute: 0 } };

/** The stay in the device's time, or its day where the hours aren't known. */
export function toCalendarEvent({ hotel, offer, ...booking }: BookedStay, words: Words): CalendarEvent {
  const { bookingReference, checkinDate, arrivalTime } = booking;
  const { start, end } = getStayHours({ offer, arrivalTime }) ?? WHOLE_DAY;
  return {
    title: `${words.booking} - ${bookingReference}`,
    start: toMoment(checkinDate, start),
    end: toMoment(checkinDate, end),
    location: hotel.address,
    notes: `${hotel.name} - ${offer.offerName} - ${words.reservationNumber} #${bookingReference}`,
  };
}

export const chooseCalendar = (calendars: DeviceCalendar[]): DeviceCalendar | undefined =>
  calendars.find(({ isPrimary }) => isPrimary) ??
  calendars.find(({ allowsModifications }) => allowsModifications) ??
  calendars[0];
