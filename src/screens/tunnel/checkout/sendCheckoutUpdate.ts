import { checkoutTagPayload, type CheckoutTagStep } from "@/analytics/marketing/checkoutState";
import { createTaggingPlan } from "@/analytics/marketing/useTaggingPlan";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { productAnalytics } from "@/platform/product-analytics";

/** Tells which step a booking has just passed. Never fails its caller. */
export function sendCheckoutUpdate(booking: TunnelBookingDTO, step: CheckoutTagStep): void {
  void createTaggingPlan().sendCheckoutUpdateTag(() => {
    const payload = checkoutTagPayload(booking, step);
    if (step === "identification" && booking.isAnonymous) {
      productAnalytics.track("tunnel__validate_annonymous_form", payload);
    }
    return payload;
  });
}
