import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { buildArrivalTimeChoices, type ArrivalTimeChoice } from "@/i18n/dates";

type Booked = Pick<TunnelBookingDTO, "checkinDate"> & { offer: Pick<TunnelBookingDTO["offer"], "timeslot"> };

interface ArrivalHours {
  /** The hours at which the guest can still arrive. */
  choices: ArrivalTimeChoice[];
  /** There were some, and all have ended: nobody can stay there any more. */
  isOver: boolean;
}

/** Hours are the same every day, but not on those when clocks change. */
const ANY_DAY = new Date(2026, 0, 1);
const MINUTES_OF_DAY = 24 * 60;
const MINUTE_MS = 60_000;

/**
 * An hour ends by the hotel's clock, "yyyy-MM-ddTHH:mm", wherever the guest is; none ends while that isn't known. Without a
 * time slot there is nothing to choose from.
 */
export function getArrivalHours(
  { offer: { timeslot }, checkinDate }: Booked,
  clock: string | undefined,
): ArrivalHours {
  if (!timeslot) return { choices: [], isOver: false };
  const all = buildArrivalTimeChoices(timeslot, ANY_DAY);
  if (!clock) return { choices: all, isOver: false };

  // All in minutes from the beginning of the day of arrival.
  const present = (Date.parse(`${clock}Z`) - Date.parse(checkinDate.slice(0, 10))) / MINUTE_MS;
  const start = timeslot.start.hour * 60 + timeslot.start.minute;
  const end = timeslot.end.hour * 60 + timeslot.end.minute;
  const slotEnd = end > start ? end : end + MINUTES_OF_DAY;
  const hasEnded = (index: number) => Math.min(start + 60 * (index + 1), slotEnd) <= present;
  const choices = all.filter((_, index) => !hasEnded(index));
  return { choices, isOver: all.length > 0 && choices.length === 0 };
}
