import { CONFIRMED_MARKINGS } from "@/constants/bookingMarkings";

/** What a booking's marking says of its payment. */
export type Standing =
  | "booked"
  /** The money is held, and the booking will follow. */
  | "authorized"
  | "unpaid"
  /** Unpaid, and it stays so. */
  | "over";

const WAITING: readonly string[] = [
  "in-progress",
  "created",
  "customer-verification-requested",
  "customer-credit-card-requested",
  "customer-credit-card-tokenized",
  "customer-payment-requested",
];

export function getStanding(marking: string): Standing {
  if (CONFIRMED_MARKINGS.includes(marking)) return "booked";
  if (marking === "customer-payment-authorized") return "authorized";
  return WAITING.includes(marking) ? "unpaid" : "over";
}
