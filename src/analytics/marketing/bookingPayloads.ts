/** The payloads of the tags about a booking: checkout started, paid, cancelled. */
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { PriceDTO } from "@/api/schemas/values";
import { paramToArray } from "@/constants/searchParams";
import { toISODateTimeWithOffset } from "@/i18n/dates";
import { getPriceAsNumber } from "@/i18n/money";
import { parsedTimeslot } from "@/i18n/times";
import { useSearchParamStore } from "@/stores/useSearchParamStore";

import { addonFields } from "./addonFields";
import {
  currencyOf,
  hotelFields,
  isLumivale,
  isPrepayment,
  offeredAddons,
  thematicIds,
  type TaggedAvailabilities,
  type TaggedHotel,
} from "./hotelFields";

/** The offer that is being booked. */
export interface TaggedOffer {
  id: string;
  pricingInformation?: { offerPrice: PriceDTO };
}

/** Local date-times with their offset, as "2025-06-02T11:00:00+02:00". */
interface Travel {
  travelStart: string;
  travelEnd: string;
}

export interface CheckoutTag extends Travel {
  booking: TunnelBookingDTO | undefined;
  offerId: string;
  paymentType: string;
}

export interface PurchaseTag extends Travel {
  bookingUuid: string;
  guest: { firstname: string; lastname: string; email: string };
  isOnRequest: boolean;
  counts: {
    count: number;
    confirmedCount: number;
    consumedCount: number;
    cancelledCount: number;
    notShownCount: number;
  };
  isCancelButtonShown: boolean;
  revenue: string | undefined;
  booking?: TunnelBookingDTO;
  /** "live_activity" when the booking was taken up again from there. */
  resumedFrom?: string;
}

interface Plan {
  hotel: TaggedHotel;
  availabilities: TaggedAvailabilities | undefined;
  offer: TaggedOffer;
}

const hasDurationOverride = (booking: TunnelBookingDTO | undefined) =>
  Boolean(booking?.offer.isDurationOverride);

export function checkoutPayload(plan: Plan, tag: CheckoutTag & { booking: TunnelBookingDTO }) {
  const price = plan.offer.pricingInformation?.offerPrice;
  return {
    ...hotelFields(plan.hotel, plan.availabilities, price),
    af_travel_start: tag.travelStart,
    af_travel_end: tag.travelEnd,
    af_price: getPriceAsNumber(price),
    payment_type: tag.paymentType,
    offer_id: tag.offerId,
    commercial_type: tag.booking.offer.commercialType,
    has_duration_override: hasDurationOverride(tag.booking),
    ...addonFields(tag.booking),
  };
}

export function purchasePayload({ hotel, availabilities, offer }: Plan, tag: PurchaseTag) {
  const { booking, guest, counts, resumedFrom } = tag;
  const price = offer.pricingInformation?.offerPrice;
  const { amenitiesAccessIncludedGroupIds } = useSearchParamStore.getState().searchParams;
  const amenityGroupIds = paramToArray(amenitiesAccessIncludedGroupIds) ?? [];
  return {
    ...hotelFields(hotel, availabilities, price),
    // That of the revenue, which the server may give in another currency than the price.
    ...(booking?.hashedData && { af_currency: booking.hashedData.currency }),
    af_revenue: tag.revenue,
    af_order_id: offer.id,
    af_travel_start: tag.travelStart,
    af_travel_end: tag.travelEnd,
    af_price: getPriceAsNumber(price),
    offer_id: offer.id,
    guest_first_name: guest.firstname,
    guest_last_name: guest.lastname,
    guest_email: guest.email,
    bookingUuid: tag.bookingUuid,
    // Dashboards know the purchase by this text.
    funnel_step: "TODO",
    is_on_request: tag.isOnRequest,
    has_duration_override: hasDurationOverride(booking),
    ...(resumedFrom && { resumed_from: resumedFrom }),
    ...(amenityGroupIds.length > 0 && { amenities_included_group_ids: amenityGroupIds }),
    ...(booking && { commercial_type: booking.offer.commercialType }),
    booking_count: counts.count,
    booking_confirmed_count: counts.confirmedCount,
    booking_consumed_count: counts.consumedCount,
    booking_cancelled_count: counts.cancelledCount,
    booking_not_shown_count: counts.notShownCount,
    is_confirmation_cancel_button_shown: tag.isCancelButtonShown,
    ...addonFields(booking),
  };
}

export function cancellationPayload(
  booking: TunnelBookingDTO,
  availabilities: TaggedAvailabilities | undefined,
) {
  const { customer, offer } = booking;
  const hotel: typeof booking.hotel & Pick<TaggedHotel, "countrySlug" | "bookingFeesCollector"> =
    booking.hotel;
  const travel = parsedTimeslot(offer.timeslot);
  const price = offer.pricingInformation?.offerPrice;
  return {
    af_currency: booking.hashedData?.currency ?? currencyOf(price),
    af_content_id: hotel.id,
    af_content: hotel.name,
    af_hotel_score: hotel.reviewRatings?.globalAverageRating,
    af_city: hotel.city,
    af_country: hotel.countrySlug ?? "",
    hotel_ratings_count: hotel.reviewRatings?.totalReview,
    hotel_stars: hotel.starRating,
    is_prepayment: isPrepayment(hotel.bookingFeesCollector),
    thematics_ids: thematicIds(availabilities),
    hotel_slug: hotel.slug,
    is_lumivale: isLumivale(availabilities),
    add_ons: offeredAddons(availabilities),
    af_revenue: booking.hashedData?.value,
    af_order_id: offer.id,
    af_travel_start: travel ? toISODateTimeWithOffset(travel.start) : "",
    af_travel_end: travel ? toISODateTimeWithOffset(travel.end) : "",
    af_price: getPriceAsNumber(price),
    offer_id: offer.id,
    guest_first_name: customer.firstName,
    guest_last_name: customer.lastName,
    guest_email: customer.email,
    bookingUuid: booking.bookingUuid,
    is_on_request: offer.isOnRequest,
    commercial_type: offer.commercialType,
    ...addonFields(booking),
  };
}
