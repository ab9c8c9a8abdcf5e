/** What the services hear of a checkout. Nothing here ever fails its caller. */
import { checkoutTagPayload, type CheckoutTagStep } from "@/analytics/marketing/checkoutState";
import { createTaggingPlan } from "@/analytics/marketing/useTaggingPlan";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { hasPayment } from "@/constants/bookingMarkings";
import { toISODateTimeWithOffset } from "@/i18n/dates";
import { parsedTimeslot } from "@/i18n/times";
import { productAnalytics } from "@/platform/product-analytics";
import { useScoring } from "@/services/scoring/useScoring";
import type { TunnelContext } from "@/stores/useTunnelStore";

/** A step has been passed. */
export function sendCheckoutUpdate(booking: TunnelBookingDTO, step: CheckoutTagStep): void {
  void createTaggingPlan().sendCheckoutUpdateTag(() => {
    const payload = checkoutTagPayload(booking, step);
    if (step === "identification" && booking.isAnonymous) {
      productAnalytics.track("tunnel__validate_annonymous_form", payload);
    }
    return payload;
  });
}

/** Takes every booking that a checkout shows, and tells what is new about it: each thing once. */
export function createBookingWatch(context: TunnelContext) {
  let isStartTold = false;
  let isWarningTold = false;

  return function watch(booking: TunnelBookingDTO): void {
    const slot = parsedTimeslot(booking.offer?.timeslot);
    if (slot && !isStartTold) {
      isStartTold = true;
      void createTaggingPlan(context.hotel, undefined, booking.offer).sendInitiatedCheckoutTag({
        travelStart: toISODateTimeWithOffset(slot.start),
        travelEnd: toISODateTimeWithOffset(slot.end),
        booking,
        offerId: context.ratePlan.id,
        paymentType: context.paymentProvider,
      });
    }
    if (booking.customer?.displayNoShowReminder && !isWarningTold) {
      isWarningTold = true;
      void createTaggingPlan().sendTunnelBlacklistWarningDisplayTag(() => ({
        booking_ref: booking.bookingUuid,
        customer_booking_count: booking.customerReservationStats?.bookingCount,
        customer_no_show_count: booking.customerReservationStats?.bookingNotShownCount,
        commercial_type: booking.offer?.commercialType,
      }));
    }
    if (hasPayment(booking)) useScoring.getState().markScoringActionAsDone("hasPaidOnlineInTunnel");
  };
}
