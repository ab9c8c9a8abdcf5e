/** Clocks of places in other time zones. */
import { cached } from "./cached";

const READING = {
  year: "numeric",
  month: "2-digit",
  day: "2-digit",
  hour: "2-digit",
  minute: "2-digit",
  hourCycle: "h23",
} as const;

/** By zone: phones take long to make one, and a screen reads its clock at every draw. */
const formats = new Map<string, Intl.DateTimeFormat>();

/** What a clock in `timeZone` shows, as "yyyy-MM-ddTHH:mm"; nothing where the device doesn't know the zone. */
export function readClockIn(timeZone: string | null | undefined, now: Date): string | undefined {
  // Without a zone it would be the device's own.
  if (!timeZone) return undefined;
  let text;
  try {
    const make = () => new Intl.DateTimeFormat("en-US", { ...READING, timeZone });
    text = cached(formats, timeZone, make).format(now);
  } catch {
    return undefined;
  }
  // Not every engine keeps to `hourCycle`.
  const parts = /^(\d+)\/(\d+)\/(\d+), (\d+):(\d+)(?:\s*([AP])M)?$/.exec(text);
  if (!parts) return undefined;
  const [, month, day, year, written, minute, half] = parts;
  const hour = half ? (Number(written) % 12) + (half === "P" ? 12 : 0) : Number(written) % 24;
  return `${year}-${month}-${day}T${String(hour).padStart(2, "0")}:${minute}`;
}

/**
 * The moment at which a clock in `timeZone` shows what one in UTC shows at `hour`; nothing where the device doesn't know the
 * zone.
 */
export function findMomentIn(timeZone: string | null | undefined, hour: Date): Date | undefined {
  const getOffset = (moment: number): number =>
    Date.parse(`${readClockIn(timeZone, new Date(moment))}Z`) - moment;
  // The first look may fall on the other side of a change of clocks.
  const near = +hour - getOffset(+hour);
  const moment = +hour - getOffset(near);
  return Number.isNaN(moment) ? undefined : new Date(moment);
}
