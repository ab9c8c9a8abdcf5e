/**
 * Sliding stays: the guest books a fixed length and chooses when to arrive within a slot. All durations and times are
 * whole minutes; a time of day counts from midnight of the arrival day, so 1440 and more is the next day.
 */
import type { SlotDTO, Timeslots } from "@/api/schemas/hotelCard";
import type { TimeOfDay } from "@/api/schemas/values";

const DAY = 24 * 60;

const twoDigits = (value: number) => String(value).padStart(2, "0");

/** As "3h" or "3h05", in every language. */
export function formatStayDuration(minutes: number): string {
  const rest = minutes % 60;
  return `${Math.floor(minutes / 60)}h${rest ? twoDigits(rest) : ""}`;
}

export function minutesToTime(minutes: number): string {
  return `${twoDigits(Math.floor(minutes / 60) % 24)}:${twoDigits(minutes % 60)}`;
}

/** The slots of a hotel; what else arrives, mere labels for instance, has no hours to show or to choose. */
export function getSlots(timeslots: Timeslots | undefined): SlotDTO[] {
  if (!Array.isArray(timeslots)) return [];
  return (timeslots as (Partial<SlotDTO> | string | null)[]).filter(
    (slot): slot is SlotDTO =>
      typeof slot === "object" && typeof slot?.startHour === "string" && typeof slot.endHour === "string",
  );
}

/** The lengths of stay that a hotel's slots impose, each once, the shortest first. */
export function getStayDurations(timeslots: Timeslots | undefined): number[] {
  const durations = new Set(getSlots(timeslots).flatMap((slot) => slot.duration ?? []));
  return [...durations].sort((one, other) => one - other);
}

interface SlidingOffer {
  isDurationOverride?: boolean;
  duration?: number | null;
}

/** The length of a sliding stay; null for an offer that is none. */
export function getSlidingDuration({ isDurationOverride, duration }: SlidingOffer): number | null {
  return isDurationOverride ? (duration ?? null) : null;
}

/** A stay of `duration` from `arrival` ("HH:mm"), cut where its slot ends. */
export function getSlidingStay({ end }: { end: TimeOfDay }, arrival: string, duration: number) {
  const [hours = 0, minutes = 0] = arrival.split(":").map(Number);
  const arrivalMinutes = hours * 60 + minutes;
  const endMinutes = end.hour * 60 + end.minute;
  const slotEnd = endMinutes > arrivalMinutes ? endMinutes : endMinutes + DAY;
  const stayDuration = Math.min(duration, slotEnd - arrivalMinutes);
  return { arrival: arrivalMinutes, checkout: arrivalMinutes + stayDuration, slotEnd, stayDuration };
}
