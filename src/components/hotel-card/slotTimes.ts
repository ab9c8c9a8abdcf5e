import type { SlotDTO } from "@/api/schemas/hotelCard";
import { formatTime } from "@/i18n/times";

const TIME = /^([01]\d|2[0-3]):[0-5]\d$/;

/** In the short form of the language in use; a text that is no time of day stays as it is. */
const toText = (time: string): string => (TIME.test(time) ? formatTime(time).toLowerCase() : time);

export const formatSlot = ({ startHour, endHour }: SlotDTO): string =>
  `${toText(startHour)} - ${toText(endHour)}`;

/** Whether a guest who arrives at `time` ("HH:mm") of the slot's day finds it open. It may end after midnight. */
export const isInSlot = ({ startHour, endHour }: SlotDTO, time: string): boolean =>
  startHour <= time && (time < endHour || endHour <= startHour);
