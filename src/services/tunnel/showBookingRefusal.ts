import { createTaggingPlan } from "@/analytics/marketing/useTaggingPlan";
import { describeBookingFailure } from "@/errors/describeFailure";
import { getZelmorErrorCode } from "@/errors/getZelmorErrorCode";
import { intlShape } from "@/i18n/intl";

import { alertFailure } from "../tellGeneralFailure";

const GONE = "error.booking.unavailabilityException";

/** For an offer that the hotel doesn't list any more. */
export function showOfferGone(): void {
  alertFailure({ title: intlShape.formatMessage({ id: GONE }) });
}

/** Tells the guest why an offer can't be booked, and the services of a refusal with a business code. */
export function showBookingRefusal(error: unknown): void {
  const refusal = getZelmorErrorCode(error);
  if (refusal) void createTaggingPlan().sendErrorTag(() => refusal.errorTag);
  // Only an answer can say that the offer is gone.
  alertFailure(describeBookingFailure(error, { refused: GONE }));
}
