import { isHttpFailure } from "@/api/clients";

/** Sold out since it was shown: that is an answer, not a fault. */
export const isSoldOut = (error: unknown): boolean =>
  isHttpFailure(error) &&
  (error.response?.data as { message?: unknown } | undefined)?.message ===
    "error.booking.no.availability.found";
