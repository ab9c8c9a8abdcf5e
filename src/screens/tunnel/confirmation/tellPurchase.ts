import { createTaggingPlan } from "@/analytics/marketing/useTaggingPlan";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { toISODateTimeWithOffset } from "@/i18n/dates";
import { getPriceAsNumber } from "@/i18n/money";
import { parsedTimeslot } from "@/i18n/times";
import { engagement } from "@/platform/engagement";
import {
  clearLiveActivityAttribution,
  wasBookingInitiatedFromLiveActivity,
} from "@/services/abandoned-cart/liveActivityLink";
import { getOfferKey } from "@/services/abandoned-cart/storedActivity";
import { appsFlyerCompletedPurchase } from "@/services/attribution/events";
import { useAuthStore } from "@/stores/useAuthStore";
import { useTunnelStore } from "@/stores/useTunnelStore";
import { ensureBrazeInitialized } from "@/vendors/engagement/braze";

/** Tells attribution, marketing and engagement that a booking was bought; marketing only of what was bought here. */
export function tellPurchase(booking: TunnelBookingDTO, isBoughtHere: boolean): void {
  const { bookingUuid, customer, hotel, offer } = booking;
  const inUse = useTunnelStore.getState().context;
  const context = inUse?.hotel.id === hotel.id ? inUse : undefined;
  const { hotelPrice, customerPrice } = booking.breakdown.total;
  const price = hotelPrice ?? customerPrice;
  const revenue = getPriceAsNumber(price) ?? 0;
  const resumedFrom =
    context && wasBookingInitiatedFromLiveActivity(getOfferKey(context))
      ? ("live_activity" as const)
      : undefined;
  const resumed = resumedFrom && { resumed_from: resumedFrom };

  appsFlyerCompletedPurchase({
    af_content_id: hotel.id,
    af_order_id: booking.bookingReference,
    af_prepayment: 0,
    af_revenue: revenue,
    af_currency: price.currency,
    availability_status: offer.isOnRequest ? "on-request" : "immediate",
    hotel_name: hotel.name,
    login_status: useAuthStore.getState().isLoggedIn ? "logged" : "not logged",
    ...resumed,
    commercial_type: offer.commercialType,
  });

  const slot = parsedTimeslot(offer.timeslot);
  void createTaggingPlan(
    context?.hotel ?? (isBoughtHere ? hotel : undefined),
    undefined,
    offer,
  ).sendPurchaseTag({
    travelStart: slot ? toISODateTimeWithOffset(slot.start) : "",
    travelEnd: slot ? toISODateTimeWithOffset(slot.end) : "",
    bookingUuid,
    guest: { firstname: customer?.firstName, lastname: customer?.lastName, email: customer?.email },
    isOnRequest: offer.isOnRequest,
    counts: { count: 1, confirmedCount: 1, consumedCount: 0, cancelledCount: 0, notShownCount: 0 },
    isCancelButtonShown: booking.isCancellable,
    revenue: booking.hashedData?.value,
    booking,
    resumedFrom,
  });

  if (revenue !== 0 && price.currency) {
    ensureBrazeInitialized();
    engagement.logPurchase({
      productId: offer.id,
      price: revenue,
      currency: price.currency,
      quantity: 1,
      properties: { commercial_type: offer.commercialType, ...resumed },
    });
  }
  clearLiveActivityAttribution();
}
