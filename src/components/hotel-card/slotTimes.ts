import type { SlotDTO } from "@/api/schemas/hotelCard";
import { isCurrentHourInTimeslot } from "@/i18n/dates";
import { formatTime } from "@/i18n/times";

const TIME = /^([01]\d|2[0-3]):[0-5]\d$/;

/** In the short form of the language in use; a text that is no time of day stays as it is. */
const toText = (time: string): string => (TIME.test(time) ? formatTime(time).toLowerCase() : time);

export const formatSlot = ({ startHour, endHour }: SlotDTO): string =>
  `${toText(startHour)} - ${toText(endHour)}`;

/** Whether a guest who arrives in that hour finds the slot open; minutes aside. */
export const isHourInSlot = ({ startHour, endHour }: SlotDTO, hour: number): boolean =>
  isCurrentHourInTimeslot(startHour, endHour, new Date(2000, 0, 1, hour));
