import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { buildArrivalTimeChoices, type ArrivalTimeChoice } from "@/i18n/dates";
import { getSlidingDuration } from "@/services/search/stayDurations";

type Booked = Pick<TunnelBookingDTO, "checkinDate"> & {
  offer: Pick<TunnelBookingDTO["offer"], "timeslot" | "isDurationOverride" | "duration">;
};

interface ArrivalHours {
  /** The hours at which the guest can still say to arrive, and the one that was chosen, while it counts. */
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
 *
 * A sliding stay lasts from the hour that is chosen: one that has begun would promise time that is gone, and is offered
 * only where it is the last. Whoever chose it before may be on the way, and keeps it until it ends.
 */
export function getArrivalHours(
  { offer, checkinDate }: Booked,
  clock: string | undefined,
  chosen?: string,
): ArrivalHours {
  const { timeslot } = offer;
  if (!timeslot) return { choices: [], isOver: false };
  const all = buildArrivalTimeChoices(timeslot, ANY_DAY);
  if (!clock) return { choices: all, isOver: false };

  // All in minutes from the beginning of the day of arrival.
  const present = (Date.parse(`${clock}Z`) - Date.parse(checkinDate.slice(0, 10))) / MINUTE_MS;
  const start = timeslot.start.hour * 60 + timeslot.start.minute;
  const end = timeslot.end.hour * 60 + timeslot.end.minute;
  const slotEnd = end > start ? end : end + MINUTES_OF_DAY;
  const beginOf = (hour: ArrivalTimeChoice) => start + 60 * all.indexOf(hour);
  const left = all.filter((hour) => Math.min(beginOf(hour) + 60, slotEnd) > present);
  const isOver = all.length > 0 && left.length === 0;
  const ahead = left.filter((hour) => beginOf(hour) > present);
  if (getSlidingDuration(offer) === null || ahead.length === 0) return { choices: left, isOver };
  return { choices: left.filter((hour) => hour.value === chosen || ahead.includes(hour)), isOver };
}
