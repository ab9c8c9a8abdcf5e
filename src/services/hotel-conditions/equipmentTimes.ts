/** When a hotel's equipment is open, and when it is closed for longer. */
import type { z } from "zod";

import type { EquipmentDTO, OpeningInformationDTO } from "@/api/schemas/equipment";
import type { PeriodSchema } from "@/api/schemas/values";
import type { Formatter } from "@/i18n/formatter";
import { useIntl } from "@/i18n/intl";
import { formatFirstKnown } from "@/i18n/serverTexts";

/** A hotel's record or a booking's. */
type Equipment = Pick<EquipmentDTO, "id" | "displayNames" | "openingClosingHours" | "seasonalClosure"> & {
  name?: string;
};

export interface EquipmentClosure {
  equipmentId: number;
  message: string;
}

export interface EquipmentOpenHours {
  id: number;
  name: string;
  /** Two lists of the same length. */
  schedules: { days: string[]; infos: OpeningInformationDTO[] };
}

export interface EquipmentTimes {
  specialClosures: EquipmentClosure[];
  seasonalClosures: EquipmentClosure[];
  equipmentsOpenHours: EquipmentOpenHours[];
}

type Period = z.infer<typeof PeriodSchema>;

const UNKNOWN_REASON = "hotel.specialclosure.closed";

/** `day`: that of the stay, "yyyy-MM-dd". What ended before it is of no use to the guest. */
export function getEquipmentTimes(
  equipments: readonly Equipment[],
  day: string,
  intl: Formatter,
): EquipmentTimes {
  const isOver = ({ endDate }: Period) => !!endDate && toDay(endDate) < day;
  const times: EquipmentTimes = { specialClosures: [], seasonalClosures: [], equipmentsOpenHours: [] };
  for (const equipment of equipments) {
    const { id, openingClosingHours, seasonalClosure } = equipment;
    const name = equipment.displayNames || (equipment.name ?? "");
    const close = (ids: string[], { startDate, endDate }: Period) => {
      const start = { name, startDate: formatDay(startDate, intl) };
      const message = endDate
        ? formatFirstKnown(intl, ids, { ...start, endDate: formatDay(endDate, intl) })
        : intl.formatMessage({ id: "hotel.closure.withoutEnd" }, start);
      return { equipmentId: id, message: message ?? "" };
    };

    const specialClosure = openingClosingHours?.specialClosure;
    if (isClosure(specialClosure) && specialClosure.reason && !isOver(specialClosure)) {
      const reason = specialClosure.reason.toLowerCase().replace(/-+/g, "");
      const ids = [`hotel.specialclosure.${reason}`, UNKNOWN_REASON];
      times.specialClosures.push(close(ids, specialClosure));
    }
    if (isClosure(seasonalClosure) && !isOver(seasonalClosure)) {
      times.seasonalClosures.push(close(["hotel.seasonalClosings.closed"], seasonalClosure));
    }
    const schedules = getSchedules(openingClosingHours?.openingInformation ?? [], intl);
    if (schedules.days.length > 0) times.equipmentsOpenHours.push({ id, name, schedules });
  }
  return times;
}

/** The server may write "never closed" as an empty record. */
export const isClosure = <Closure extends Period>(closure: Closure | null | undefined): closure is Closure =>
  !!closure?.startDate;

/** Closures begin and end with a day. Whatever time and zone the server writes behind it mustn't move it. */
export const toDay = (date: string | null | undefined): string => date?.slice(0, 10) ?? "";

const formatDay = (date: string, intl: Formatter) =>
  intl.formatDate(toDay(date), { timeZone: "UTC", day: "numeric", month: "short", year: "numeric" });

/** `week` begins on Monday; days of which nothing is known are left out. */
function getSchedules(
  week: readonly OpeningInformationDTO[],
  { formatMessage }: Formatter,
): EquipmentOpenHours["schedules"] {
  const known = week
    .map((info, index) => ({ info, day: formatMessage({ id: `common-day-${index + 1}` }) }))
    .filter(({ info }) => info.openingHours || info.open24Hours || info.openAllDay || info.closed);
  return {
    days: known.map(({ day }) => day),
    infos: known.map(({ info }) => ({
      ...info,
      openingHours: info.openingHours && [...info.openingHours].sort((a, b) => (a.start < b.start ? -1 : 1)),
    })),
  };
}

export function useEquipments(
  equipments: readonly Equipment[] | null | undefined,
  day: string,
): EquipmentTimes {
  const intl = useIntl();
  return getEquipmentTimes(equipments ?? [], day, intl);
}
