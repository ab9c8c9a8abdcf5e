import { checkoutTagPayload, type CheckoutTagStep } from "@/analytics/marketing/checkoutState";
import { logTagError } from "@/analytics/marketing/sendEvent";
import { createTaggingPlan } from "@/analytics/marketing/useTaggingPlan";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { productAnalytics } from "@/platform/product-analytics";

/** Tells which step a booking has just passed. Never fails its caller. */
export function sendCheckoutUpdate(booking: TunnelBookingDTO, step: CheckoutTagStep): void {
  try {
    const payload = checkoutTagPayload(booking, step);
    if (step === "identification" && booking.isAnonymous) {
      productAnalytics.track("tunnel__validate_annonymous_form", payload);
    }
    void createTaggingPlan().sendCheckoutUpdateTag(payload);
  } catch (error) {
    logTagError(error);
  }
}
