/** A booking on its way through the checkout, as product analytics follows it step by step. */
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { CustomerDataLayer } from "@/api/schemas/users";
import type { TimeOfDay } from "@/api/schemas/values";
import { computeDateTime } from "@/i18n/dates";
import { getPrice } from "@/i18n/money";

import { addonFields } from "./addonFields";

/** The step just passed. */
export type CheckoutTagStep = "identification" | "payment" | "confirmation" | "sms_validation";

export type CheckoutTagPayload = ReturnType<typeof checkoutTagPayload>;

export const checkoutTagPayload = (booking: TunnelBookingDTO, step: CheckoutTagStep) => {
  const stats = booking.customerReservationStats;
  return {
    ...bookingFields(booking),
    has_duration_override: Boolean(booking.offer.isDurationOverride),
    booking_count: stats?.bookingCount,
    booking_confirmed_count: stats?.bookingConfirmedCount,
    booking_consumed_count: stats?.bookingConsumedCount,
    booking_cancelled_count: stats?.bookingCancelledCount,
    booking_not_shown_count: stats?.bookingNotShownCount,
    step,
  };
};

/** What the guest answered after booking. The counters are the signed-in guest's. */
export const bookingReasonPayload = (
  booking: TunnelBookingDTO,
  { segment, comment }: { segment: string; comment: string },
  counters: CustomerDataLayer | undefined,
) => ({
  segment,
  comment,
  ...bookingFields(booking),
  // Lines here, not pieces.
  addons_quantity: booking.addons?.length,
  booking_count: counters?.bookingCount,
  booking_confirmed_count: counters?.bookingConfirmedCount,
  booking_cancelled_count: counters?.bookingCancelledCount,
  booking_not_shown_count: counters?.bookingNotShownCount,
  step: "confirmation",
});

function bookingFields(booking: TunnelBookingDTO) {
  const { hotel, offer, checkinDate } = booking;
  const toTravel = ({ hour, minute }: TimeOfDay) =>
    computeDateTime(checkinDate.slice(0, 10), `${hour}:${minute}`);
  const price = booking.breakdown.total.customerPrice;
  const thematicIds = offer.lumivaleOfferThematics?.map(({ id }) => id) ?? [];
  return {
    price: getPrice(price),
    currency: price.currency,
    content_id: hotel.id,
    content: hotel.name,
    offer_id: offer.id,
    commercial_type: offer.commercialType,
    bookingUuid: booking.bookingUuid,
    bookingRef: booking.reference,
    travel_start: offer.timeslot && toTravel(offer.timeslot.start),
    travel_end: offer.timeslot && toTravel(offer.timeslot.end),
    city: hotel.city,
    country: hotel.countryCode,
    hotel_stars: hotel.starRating,
    // The stars again: dashboards read them here.
    hotel_scores: hotel.starRating,
    hotel_rating_count: hotel.reviewRatings?.totalReview,
    hotel_amenities: hotel.equipments?.map(({ id }) => id),
    payment_type: booking.paymentPolicy.paymentType,
    cancellation_policy: booking.cancellationPolicy.type,
    hotel_slug: hotel.slug,
    ...addonFields(booking),
    bookingFeesType: booking.bookingPolicy.bookingFeesCollection,
    isLumivale: thematicIds.length > 0,
    thematics_id: thematicIds,
    is_on_request: offer.isOnRequest,
  };
}
