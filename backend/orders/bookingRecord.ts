import type { BookingHotel, BookingOffer, TunnelBookingDTO } from "@/api/schemas/booking";
import type { HotelDTO } from "@/api/schemas/hotel";
import type { TimeOfDay } from "@/api/schemas/values";

import { hasCase } from "../accounts/addressCases";
import type { RequestContext } from "../context";
import { addDays, dayOf, timeOf, timeText } from "../hotels/dates";
import { isBooking, isConfirmed, isLive, type Order, type OrderCounts } from "./orders";
import { paymentRoute } from "./payment";
import { asOrdered, chosenAddons, priceBreakdowns } from "./priceBreakdown";
import { promotionCode } from "./promotionCodes";
import { addonsFor, type SoldOffer } from "./soldOffer";

export const MOST_DATE_CHANGES = 3;

/** The booking as every order operation answers with it. */
export function bookingRecord(
  order: Order,
  sold: SoldOffer,
  counts: OrderCounts,
  isSubscribed: boolean,
  reader: RequestContext,
): TunnelBookingDTO {
  const { hotel, ratePlan, policy } = sold;
  const { amounts, breakdown, breakdownB, price } = priceBreakdowns(order, sold, asOrdered(order, reader));
  const { provider, online } = paymentRoute(sold, amounts.toBePaidOnline);
  const slot = slotOf(ratePlan.timeslot);
  const isPassed = hasEnded(order.checkinDate, slot, reader.now);
  const isOpen = isLive(order) || !isBooking(order);
  const canChangeDate =
    isLive(order) && !isPassed && provider === "hotel" && order.dateChangeCount < MOST_DATE_CHANGES;
  const code = order.promotionCode ? promotionCode(order.promotionCode) : undefined;

  return {
    reference: order.reference,
    bookingReference: order.reference,
    bookingUuid: order.uuid,
    ratePlanPolicyUuid: policy.uuid,
    checkinDate: order.checkinDate,
    isAnonymous: order.guest.isAnonymous,
    origin: order.origin,
    createdAt: order.createdAt.toISOString(),
    termsAndConditionsOfUse: order.hasAcceptedTerms,
    bookingPolicy: { updateEnabled: canChangeDate, bookingFeesCollection: policy.bookingFeesCollection },
    cancellationPolicy: {
      enabled: policy.cancellationPolicy.isCancellable,
      canBeCredited: policy.cancellationPolicy.isRefundable,
      limitDates: limitDates(order.checkinDate, slot.start, policy.cancellationPolicy),
      type: policy.cancellationPolicy.type,
    },
    paymentPolicy: {
      paymentProvider: provider,
      paymentType: policy.paymentType,
      priceReduction: policy.reductionPercentage ?? 0,
    },
    onlinePayment: {
      type: online,
      amount: online === "none" || order.isPaid ? null : breakdown.toBePaidOnline,
      clientSecret: order.payment?.clientSecret,
      paymentIntentId: order.payment?.id,
    },
    activePayment: order.payment ? { id: order.payment.id, provider: order.payment.provider } : null,
    reviewUuid: isPassed && isConfirmed(order) && !order.hasReview ? order.reviewUuid : null,
    hotelStripePublishableKey: `pk_local_${hotel.id}`,
    marking: order.marking,
    isCancellable: isOpen && !isPassed && policy.cancellationPolicy.isCancellable,
    isPassed,
    isActive: isLive(order) && !isPassed,
    canChangeDate,
    lastActivityRecordedAt: null,
    customerVerificationRequested: hasCase(order.guest.email, "sms"),
    captureDate: null,
    addons: chosenAddons(sold, order.addons),
    promotionCode:
      order.promotionCode && code
        ? { code: order.promotionCode, amount: price(amounts.discount), type: code.type }
        : null,
    isArrivalTimeRequired: ratePlan.isDurationOverride === true || hotel.id % 10 === 5,
    arrivalTime: order.arrivalTime ?? null,
    customerComment: order.comment,
    reservationSpecialRequestMessage: order.specialRequest ?? null,
    breakdown,
    breakdownB,
    hashedData: {
      value: String(
        breakdown.totalInEuro.customerPrice.amount / breakdown.totalInEuro.customerPrice.subunitDivisor,
      ),
      currency: "EUR",
    },
    customerReservationStats: {
      bookingCount: counts.all,
      bookingConfirmedCount: counts.confirmed,
      bookingConsumedCount: counts.consumed,
      bookingCancelledCount: counts.cancelled,
      bookingNotShownCount: counts.notShown,
      customerLifeTimeValue: String(counts.consumed * 80),
    },
    customer: {
      countryCode: null,
      email: order.guest.email,
      firstName: order.guest.firstName,
      lastName: order.guest.lastName,
      phoneNumber: order.guest.phoneNumber,
      uuid: order.guest.accountId,
      termsAndConditionsOfUse: order.hasAcceptedTerms,
      isPhoneNumberValidated: isLive(order),
      subscribedToNewsletter: isSubscribed,
      hasAmbassadorCode: hasCase(order.guest.email, "ambassador"),
      displayNoShowReminder: hasCase(order.guest.email, "noshow"),
      displayCreateAccount: order.guest.isAnonymous,
    },
    hotel: bookedHotel(hotel),
    offer: bookedOffer(order, sold, slot),
    maxEditsReached: order.dateChangeCount >= MOST_DATE_CHANGES,
    maxEditsSoonToBeReached: order.dateChangeCount === MOST_DATE_CHANGES - 1,
    hasAnsweredToSurvey: order.survey !== undefined,
  };
}

/** Paths of pictures stand without their first "/" in bookings. */
const picture = (path: string | null | undefined) => path?.replace(/^\//, "") ?? null;

function bookedHotel(hotel: HotelDTO): BookingHotel {
  const { review } = hotel;
  const photo = hotel.photos.find(({ isMain }) => isMain) ?? hotel.photos[0];
  return {
    id: hotel.id,
    slug: hotel.slug,
    name: hotel.name,
    address: hotel.address,
    city: hotel.city,
    connectivity: null,
    isConnectivity: hotel.isConnectivity ?? false,
    countryCode: hotel.countryCode,
    postalCode: hotel.postalCode,
    position: { lat: hotel.position!.lat, lng: hotel.position!.lon },
    starRating: hotel.starRating,
    mainPhoto: picture(photo?.normal) ?? "",
    hotelSpecificConditions: hotel.specificConditions,
    showPricesWithoutBookingFees: hotel.showPricesWithoutBookingFees,
    reviewRatings: {
      totalReview: review?.count ?? 0,
      globalAverageRating: review?.globalAverageRating ?? null,
      locationAverageRating: review?.locationAverageRating ?? null,
      checkinAverageRating: review?.checkinAverageRating ?? null,
      hotelFacilitiesAverageRating: review?.hotelFacilitiesAverageRating ?? null,
      roomQualityAverageRating: review?.roomQualityAverageRating ?? null,
      roomQuietnessAverageRating: review?.roomQuietnessAverageRating ?? null,
      roomCleanlinessAverageRating: review?.roomCleanlinessAverageRating ?? null,
      valueForMoneyAverageRating: review?.valueForMoneyAverageRating ?? null,
      staffAverageRating: review?.staffAverageRating ?? null,
    },
    equipments: hotel.equipments.map(({ id, displayNames, name, openingClosingHours, seasonalClosure }) => ({
      id,
      displayNames,
      name,
      openingClosingHours,
      seasonalClosure: seasonalClosure ?? null,
    })),
    isPoolIncluded: hotel.isPoolIncluded,
  };
}

function bookedOffer(order: Order, sold: SoldOffer, timeslot: Slot): BookingOffer {
  const { ratePlan, policy, family } = sold;
  const { pricingInformation: prices, reassurances } = ratePlan;
  return {
    id: ratePlan.id,
    assetName: ratePlan.assetName ?? ratePlan.name,
    commercialType: family === "daypass" ? "daypass" : "zelmor",
    quantity: order.quantity,
    offerName: ratePlan.name,
    duration: ratePlan.duration ?? null,
    isDurationOverride: ratePlan.isDurationOverride ?? false,
    timeslot: order.hasNoTimeslot ? null : timeslot,
    amenitiesAccessIncluded: ratePlan.amenitiesAccessIncluded ?? [],
    availableAddons: addonsFor(sold),
    packagedAddons: ratePlan.packagedAddons,
    pricingInformation: {
      offerPrice: prices.offerPrice,
      offerPriceWithIncludedTaxesAndFees: prices.offerPrice,
      comparativePrice: prices.comparativePrice,
      hasIncludedTaxesAndFees: false,
    },
    reassurances: {
      freeCancellation: policy.cancellationPolicy.type === "free-cancellation",
      needPrepayment: reassurances.needPrepayment,
      prepaymentType: reassurances.prepaymentType,
      isOnRequest: reassurances.isOnRequest,
    },
    isOnRequest: reassurances.isOnRequest,
    policies: [],
    ratePlanPolicies: ratePlan.policies,
    onRequestWaitingTime: ratePlan.onRequestWaitingTime,
    lumivaleOfferThematics: ratePlan.lumivaleOfferThematics,
    view: ratePlan.view,
    bedding: ratePlan.bedding,
    balcony: ratePlan.balcony === true,
    surface: ratePlan.surface ? Number.parseInt(ratePlan.surface, 10) || null : null,
    equipments: ratePlan.equipments?.map(({ id, name }) => ({ id, name })),
    capacity: ratePlan.capacity ?? 2,
    assetPhoto: picture(ratePlan.assetPhoto ?? ratePlan.assetPhotos[0]),
    offerPhoto: picture(ratePlan.offerPhoto ?? ratePlan.assetPhotos[0]),
  };
}

export interface Slot {
  start: TimeOfDay;
  end: TimeOfDay;
}

/** Reads a slot's label, such as "10:00 - 16:00" or "9h-15h30". */
export function slotOf(label: string): Slot {
  const times = [...label.matchAll(/(\d{1,2})(?:[:h](\d{2})?)?/g)].map(([, hour, minute]) => ({
    hour: Number(hour),
    minute: Number(minute ?? 0),
  }));
  return { start: times[0] ?? { hour: 10, minute: 0 }, end: times[1] ?? { hour: 18, minute: 0 } };
}

function hasEnded(day: string, { start, end }: Slot, now: Date): boolean {
  const endsNextDay = timeText(end) <= timeText(start);
  return `${endsNextDay ? addDays(day, 1) : day} ${timeText(end)}` <= `${dayOf(now)} ${timeOf(now)}`;
}

/** Until when cancelling is free, as the hotel's own clock shows it. */
function limitDates(
  day: string,
  start: TimeOfDay,
  { type, cancellationLimit }: { type: string; cancellationLimit?: number | null },
): string[] {
  if (type === "none") return [];
  const limit = new Date(`${day}T${timeText(start)}:00`);
  if (type === "flex-cancellation") limit.setHours(limit.getHours() - (cancellationLimit ?? 24));
  return [`${dayOf(limit)}T${timeOf(limit)}:00`];
}
