/**
 * The bookings whose confirmation was opened on this device. A purchase is told to the services once, however often its
 * confirmation is shown, and also when the booking can't be loaded until days later.
 */
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { isAwaitingHotel } from "@/constants/bookingMarkings";
import { captureSentryError } from "@/errors/captureSentryError";
import { fastStore } from "@/platform/fast-store";

export interface KeptConfirmation {
  bookingUuid: string;
  /** When the guest had booked, in milliseconds. */
  since: number;
  /** The services have heard of the booking. */
  isTold: boolean;
  /** The booking took the place of one that was bought before. */
  isChangeOfDate: boolean;
  /** What its page says while the booking can't be loaded. */
  seen?: { bookingReference: string; isOnRequest: boolean };
}

const STORAGE_KEY = "told_bookings";
/** Nobody opens the confirmation of an older one. */
const MOST_KEPT = 100;
/** Later, no service can tell any more what led to a purchase. */
const WORTH_TELLING_FOR = 7 * 24 * 60 * 60_000;

/** Also where the device's storage fails. */
let kept: readonly KeptConfirmation[] | undefined;

function toConfirmation(entry: unknown): KeptConfirmation[] {
  // Earlier versions kept the ids of told bookings alone.
  const { bookingUuid, since, ...rest } = Object(
    typeof entry === "string" ? { bookingUuid: entry, isTold: true } : entry,
  ) as Partial<KeptConfirmation>;
  if (typeof bookingUuid !== "string") return [];
  return [{ isTold: false, isChangeOfDate: false, ...rest, bookingUuid, since: Number(since ?? 0) }];
}

function readStored(): KeptConfirmation[] {
  try {
    const stored: unknown = JSON.parse(fastStore.getItem(STORAGE_KEY) ?? "[]");
    return Array.isArray(stored) ? stored.flatMap(toConfirmation) : [];
  } catch {
    return [];
  }
}

const listKept = () => (kept ??= readStored());

export const findConfirmation = (bookingUuid: string): KeptConfirmation | undefined =>
  listKept().find((confirmation) => confirmation.bookingUuid === bookingUuid);

/** Of whose purchase no service has heard yet. */
export const listUntold = (now: number): KeptConfirmation[] =>
  listKept().filter(({ isTold, since }) => !isTold && now - since < WORTH_TELLING_FOR);

export function keepConfirmation(bookingUuid: string, changes: Partial<KeptConfirmation> = {}): void {
  const known = findConfirmation(bookingUuid);
  const confirmation = { since: Date.now(), isTold: false, isChangeOfDate: false, ...known, ...changes };
  kept = [...listKept().filter((other) => other !== known), { ...confirmation, bookingUuid }].slice(
    -MOST_KEPT,
  );
  try {
    fastStore.setItem(STORAGE_KEY, JSON.stringify(kept));
  } catch (error) {
    captureSentryError(error, "Remembering a confirmation");
  }
}

export const toSeen = (booking: TunnelBookingDTO): KeptConfirmation["seen"] => ({
  bookingReference: booking.bookingReference,
  isOnRequest: isAwaitingHotel(booking),
});
