/** The one place where the app reads the state of a booking. */
import type { MessageId } from "@/i18n/messages/en";

/** The status that the services hear of, by marking; of a state without a text, or one that isn't known here, they hear none. */
export const BOOKING_STATUS_TRANSALITONS: Readonly<Record<string, MessageId | undefined>> = {
  "in-progress": undefined,
  "confirmed-awaiting-payment-capture": "reservation.marking.confirmed",
  confirmed: "reservation.marking.confirmed",
  "customer-verification-requested": undefined,
  created: undefined,
  abandoned: undefined,
  "customer-credit-card-requested": undefined,
  "customer-credit-card-tokenized": undefined,
  "customer-payment-requested": undefined,
  "customer-payment-authorized": undefined,
  "confirmed-duplicate": undefined,
  "hotel-confirmation-requested": "reservation.marking.hotel_confirmation_requested",
  refused: "reservation.marking.refused",
  cancelled: "reservation.marking.cancelled",
  "cancelled-reallocation": "reservation.marking.cancelled_reallocation",
  "cancelled-fastcom": undefined,
  "cancelled-non-chargeable": "reservation.marking.cancelled_non_chargeable",
  "cancelled-changed-date": "reservation.marking.cancelled_changed_date",
  "cancelled-changed-offer": undefined,
  "automatically-cancelled": "reservation.marking.automatically_cancelled",
  "not-shown": "reservation.marking.not_shown",
  "not-shown-all": undefined,
  "not-shown-definitive": "reservation.marking.not_shown_definitive",
  "not-shown-disputed": undefined,
  "not-shown-disputed-lost": undefined,
  "booked-out": undefined,
  "non-chargeable": "reservation.marking.non_chargeable",
  "cancelled-all": undefined,
};

interface Marked {
  marking: string;
}

/** What the guest reads: a booking that is cancelled, stands, or never came about, says so under every marking. */
export function getBookingStatus(booking: Marked): MessageId | undefined {
  const status = BOOKING_STATUS_TRANSALITONS[booking.marking];
  if (status) return status;
  if (hasComeToNothing(booking)) return "tunnel.confirmation.failed.title";
  if (isBookingCancelled(booking)) return "reservation.marking.cancelled";
  return booking.marking === "confirmed-duplicate" ? "reservation.marking.confirmed" : undefined;
}

export const isBookingConfirmed = ({ marking }: Marked): boolean =>
  marking === "confirmed" || marking === "confirmed-awaiting-payment-capture";

/** The hotel was asked to confirm and hasn't answered yet. */
export const isBookingPending = ({ marking }: Marked): boolean => marking === "hotel-confirmation-requested";

/** The hotel confirms this booking itself, and hasn't said yes so far. */
export const isAwaitingHotel = ({ marking, offer }: Marked & { offer?: { isOnRequest: boolean } }): boolean =>
  offer?.isOnRequest === true && getBookingStatus({ marking }) !== "reservation.marking.confirmed";

/** By the guest, customer service or the hotel, which may never have agreed, or in favour of another booking. */
export const isBookingCancelled = ({ marking }: Marked): boolean => /cancelled|^refused$/.test(marking);

const FAILED_MARKINGS: readonly string[] = ["abandoned", "booked-out"];

/** An order that ended before it was a booking. */
export const hasComeToNothing = ({ marking }: Marked): boolean => FAILED_MARKINGS.includes(marking);

/** It ended before anything was taken for it. */
export const wasNeverCharged = (booking: Marked): boolean =>
  hasComeToNothing(booking) || ["refused", "automatically-cancelled"].includes(booking.marking);

const REPLACED_MARKINGS: readonly string[] = [
  "cancelled-changed-date",
  "cancelled-changed-offer",
  "cancelled-reallocation",
];

/** Cancelled, but another booking of the same guest stands in its place. No field names that one. */
export const isBookingReplaced = ({ marking }: Marked): boolean => REPLACED_MARKINGS.includes(marking);

/** The checkout must ask for the code sent by SMS. */
export const hasSMSAuthentication = (
  booking: { customerVerificationRequested: boolean } | null | undefined,
): boolean => booking?.customerVerificationRequested ?? false;

/** The checkout has a payment step. */
export const hasPayment = (
  booking: { onlinePayment?: { type: string } | null } | null | undefined,
): boolean => (booking?.onlinePayment?.type ?? "none") !== "none";

/** Markings of a booking that stands, also while its hotel hasn't answered yet. */
export const CONFIRMED_MARKINGS: readonly string[] = [
  "confirmed-awaiting-payment-capture",
  "confirmed",
  "confirmed-duplicate",
  "hotel-confirmation-requested",
];

/** How far an order has come. */
export type Standing =
  | "booked"
  /** The money is held, and the booking will follow. */
  | "authorized"
  /** Neither paid nor confirmed, as far as the server knows. */
  | "unpaid"
  /** It is no booking any more, and won't be one. */
  | "over"
  /** Nobody here can tell: the server doesn't show it, or says what this version of the app doesn't know. */
  | "hidden";

const WAITING_MARKINGS: readonly string[] = [
  "in-progress",
  "created",
  "customer-verification-requested",
  "customer-credit-card-requested",
  "customer-credit-card-tokenized",
  "customer-payment-requested",
];

/** Besides those that are cancelled. */
const OVER_MARKINGS: readonly string[] = [
  "abandoned",
  "booked-out",
  "non-chargeable",
  "not-shown",
  "not-shown-all",
  "not-shown-definitive",
  "not-shown-disputed",
  "not-shown-disputed-lost",
];

export function getStanding(marking: string): Standing {
  if (CONFIRMED_MARKINGS.includes(marking)) return "booked";
  if (marking === "customer-payment-authorized") return "authorized";
  if (WAITING_MARKINGS.includes(marking)) return "unpaid";
  return OVER_MARKINGS.includes(marking) || isBookingCancelled({ marking }) ? "over" : "hidden";
}
