/** The bookings of which the services have heard, kept on the device: a purchase counts once, however often it is shown. */
import { captureSentryError } from "@/errors/captureSentryError";
import { fastStore } from "@/platform/fast-store";

const STORAGE_KEY = "told_bookings";
/** Nobody opens the confirmation of an older one. */
const MOST_KEPT = 100;

/** Also where the device's storage fails. */
let toldInThisLaunch: readonly string[] = [];

function readStored(): string[] {
  try {
    const stored: unknown = JSON.parse(fastStore.getItem(STORAGE_KEY) ?? "[]");
    return Array.isArray(stored) ? stored.filter((uuid) => typeof uuid === "string") : [];
  } catch {
    return [];
  }
}

export const isBookingTold = (bookingUuid: string): boolean =>
  toldInThisLaunch.includes(bookingUuid) || readStored().includes(bookingUuid);

export function markBookingAsTold(bookingUuid: string): void {
  toldInThisLaunch = [...toldInThisLaunch, bookingUuid];
  try {
    const others = readStored().filter((uuid) => uuid !== bookingUuid);
    fastStore.setItem(STORAGE_KEY, JSON.stringify([...others, bookingUuid].slice(-MOST_KEPT)));
  } catch (error) {
    captureSentryError(error, "Remembering a told booking");
  }
}
