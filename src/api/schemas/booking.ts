/** The booking (order) record: every order operation, the booking read and the bookings list answer with it. */
import { z } from "zod";

import { AddonDTOSchema, AmenitiesAccessIncludedDTOSchema } from "./addons";
import { CommercialType, PaymentProviderType, TUNNEL_BOOKING_MARKINGS } from "./enums";
import { OpeningInformationDTOSchema } from "./equipment";
import { HotelSpecificConditionsDTOSchema } from "./hotelConditions";
import { LumivaleDTOSchema } from "./lumivale";
import {
  BookingFeesCollectorSchema,
  CancellationTypeSchema,
  OfferPolicySchema,
  RatePlanPolicyDTOSchema,
} from "./policies";
import { LatLngSchema, PeriodSchema, PriceDTOSchema, SpecialClosureSchema, TimeOfDaySchema } from "./values";

export const TunnelBookingMarkingSchema = z.enum(TUNNEL_BOOKING_MARKINGS);

/** One amount of the breakdown, in the guest's currency and, where it differs, in the hotel's. */
export const BreakdownPriceDTOSchema = z.object({
  customerPrice: PriceDTOSchema,
  hotelPrice: PriceDTOSchema.nullish(),
});
export type BreakdownPriceDTO = z.infer<typeof BreakdownPriceDTOSchema>;

const breakdownTaxLine = z.object({
  /** Message id, such as "hotel.taxesAndFees.resort_fee". */
  name: z.string(),
  price: BreakdownPriceDTOSchema,
  /** The amount is per person. */
  unit: z.boolean(),
});
export type BreakdownTaxLine = z.infer<typeof breakdownTaxLine>;

export const PriceBreakdownSchema = z.object({
  recap: BreakdownPriceDTOSchema,
  /** What the all-taxes display adds. */
  delta: BreakdownPriceDTOSchema,
  total: BreakdownPriceDTOSchema,
  totalInEuro: BreakdownPriceDTOSchema,
  totalWithoutBookingFees: BreakdownPriceDTOSchema,
  roomPrice: BreakdownPriceDTOSchema,
  bookingFees: BreakdownPriceDTOSchema,
  /** The part paid online now. */
  prepayable: BreakdownPriceDTOSchema,
  toBePaidAtTheHotel: BreakdownPriceDTOSchema,
  toBePaidOnline: BreakdownPriceDTOSchema,
  addonTaxesAndFees: BreakdownPriceDTOSchema,
  taxesAndFees: z.object({ exclusive: z.array(breakdownTaxLine), inclusive: z.array(breakdownTaxLine) }),
});
export type PriceBreakdown = z.infer<typeof PriceBreakdownSchema>;

const bookingCustomer = z.object({
  countryCode: z.string().nullable(),
  email: z.string(),
  firstName: z.string(),
  lastName: z.string(),
  phoneNumber: z.string(),
  uuid: z.string(),
  termsAndConditionsOfUse: z.boolean(),
  isPhoneNumberValidated: z.boolean(),
  subscribedToNewsletter: z.boolean(),
  hasAmbassadorCode: z.boolean(),
  displayNoShowReminder: z.boolean(),
  displayCreateAccount: z.boolean(),
});
export type BookingCustomer = z.infer<typeof bookingCustomer>;

const bookingHotelEquipment = z.object({
  id: z.number(),
  displayNames: z.string(),
  /** Read where `displayNames` is empty. */
  name: z.string().optional(),
  openingClosingHours: z
    .object({
      specialClosure: SpecialClosureSchema.nullable(),
      openingInformation: z.array(OpeningInformationDTOSchema),
    })
    .nullable(),
  seasonalClosure: PeriodSchema.nullable(),
});
export type BookingHotelEquipment = z.infer<typeof bookingHotelEquipment>;

/** Ratings arrive as numbers or as texts. */
const rating = z.union([z.number(), z.string()]).nullable();

const bookingHotel = z.object({
  id: z.number(),
  slug: z.string(),
  name: z.string(),
  address: z.string(),
  city: z.string(),
  /** The hotel's connection to an outside reservation system. */
  connectivity: z.enum(["DERBYSOFT", "ACCOR", "MEWS", "AMADEUS"]).nullable(),
  isConnectivity: z.boolean().optional(),
  countryCode: z.string(),
  postalCode: z.string(),
  position: LatLngSchema,
  starRating: z.number(),
  /** Path on the static content host. */
  mainPhoto: z.string(),
  hotelSpecificConditions: HotelSpecificConditionsDTOSchema,
  showPricesWithoutBookingFees: z.boolean(),
  reviewRatings: z.object({
    totalReview: rating,
    globalAverageRating: z.number().nullable(),
    locationAverageRating: rating,
    checkinAverageRating: rating,
    hotelFacilitiesAverageRating: rating,
    roomQualityAverageRating: rating,
    roomQuietnessAverageRating: rating,
    roomCleanlinessAverageRating: rating,
    valueForMoneyAverageRating: rating,
    staffAverageRating: rating,
  }),
  equipments: z.array(bookingHotelEquipment).optional(),
  isPoolIncluded: z.boolean(),
});
export type BookingHotel = z.infer<typeof bookingHotel>;

const bookingOfferPricing = z.object({
  offerPrice: PriceDTOSchema,
  offerPriceWithIncludedTaxesAndFees: PriceDTOSchema,
  comparativePrice: PriceDTOSchema,
  onlinePaymentPriceDifference: PriceDTOSchema.nullish(),
  onlinePaymentReducedPrice: PriceDTOSchema.nullish(),
  hasIncludedTaxesAndFees: z.boolean(),
});

const bookingOffer = z.object({
  /** Id of the rate plan. */
  id: z.string(),
  assetName: z.string(),
  /** Lumivale experiences are "zelmor" here. */
  commercialType: z.enum(CommercialType),
  quantity: z.number(),
  offerName: z.string(),
  /** Minutes. */
  duration: z.number().nullish(),
  isDurationOverride: z.boolean().optional(),
  timeslot: z.object({ start: TimeOfDaySchema, end: TimeOfDaySchema }).nullish(),
  amenitiesAccessIncluded: z.array(AmenitiesAccessIncludedDTOSchema),
  availableAddons: z.array(AddonDTOSchema),
  packagedAddons: z.array(AddonDTOSchema),
  pricingInformation: bookingOfferPricing.optional(),
  pricingInformationB: bookingOfferPricing.optional(),
  reassurances: z
    .object({
      freeCancellation: z.boolean(),
      needPrepayment: z.boolean(),
      prepaymentType: z.string(),
      isOnRequest: z.boolean(),
    })
    .optional(),
  isOnRequest: z.boolean(),
  policies: z.array(OfferPolicySchema),
  ratePlanPolicies: z.array(RatePlanPolicyDTOSchema),
  /** Hours. */
  onRequestWaitingTime: z.number(),
  lumivaleOfferThematics: z.array(LumivaleDTOSchema),
  view: z.string().nullable(),
  bedding: z.string(),
  balcony: z.boolean(),
  surface: z.number().nullable(),
  equipments: z.array(z.object({ id: z.number(), name: z.string() })).optional(),
  capacity: z.number().nullish(),
  assetPhoto: z.string().nullish(),
  offerPhoto: z.string().nullish(),
});
export type BookingOffer = z.infer<typeof bookingOffer>;

export const TunnelBookingDTOSchema = z.object({
  reference: z.string().optional(),
  /** The reference that the guest knows. */
  bookingReference: z.string(),
  bookingUuid: z.string(),
  ratePlanPolicyUuid: z.string().nullish(),
  /** "yyyy-MM-dd" */
  checkinDate: z.string(),
  /** A guest's order, made without an account. */
  isAnonymous: z.boolean(),
  origin: z.number(),
  createdAt: z.string(),
  termsAndConditionsOfUse: z.boolean().optional(),
  bookingPolicy: z.object({
    updateEnabled: z.boolean(),
    bookingFeesCollection: BookingFeesCollectorSchema,
  }),
  cancellationPolicy: z.object({
    enabled: z.boolean(),
    canBeCredited: z.boolean(),
    limitDates: z.array(z.string()),
    type: CancellationTypeSchema,
  }),
  paymentPolicy: z.object({
    paymentProvider: z.enum(PaymentProviderType),
    paymentType: z.string(),
    priceReduction: z.number(),
  }),
  /** The payment still to make online; "none" for none. */
  onlinePayment: z.object({
    type: z.enum(["none", "pci", "stripe", "adyen"]),
    amount: BreakdownPriceDTOSchema.nullable(),
    clientSecret: z.string().optional(),
    paymentIntentId: z.string().optional(),
  }),
  activePayment: z
    .object({ id: z.string(), provider: z.enum(["stripe", "adyen", "airwallex", "pci-booking", "none"]) })
    .nullable(),
  /** The review to write after the stay. */
  reviewUuid: z.string().nullable(),
  hotelStripePublishableKey: z.string(),
  marking: TunnelBookingMarkingSchema,
  isCancellable: z.boolean(),
  isPassed: z.boolean(),
  isActive: z.boolean(),
  canChangeDate: z.boolean(),
  lastActivityRecordedAt: z.string().nullish(),
  /** A code sent by SMS must confirm the booking. */
  customerVerificationRequested: z.boolean(),
  captureDate: z.string().nullish(),
  addons: z.array(AddonDTOSchema),
  promotionCode: z
    .object({
      code: z.string(),
      amount: PriceDTOSchema,
      type: z.enum(["promo_code", "ambassador_code", "gift_card_code"]),
    })
    .nullish(),
  isArrivalTimeRequired: z.boolean(),
  /** "HH:mm" */
  arrivalTime: z.string().nullish(),
  customerComment: z.string().optional(),
  reservationSpecialRequestMessage: z
    .object({ category: z.string(), subCategory: z.string(), body: z.string(), sendDate: z.string() })
    .nullish(),
  breakdown: PriceBreakdownSchema,
  /** The same breakdown with all taxes included. */
  breakdownB: PriceBreakdownSchema,
  /** The revenue that marketing tags send. */
  hashedData: z.object({ value: z.string(), currency: z.string() }).optional(),
  customerReservationStats: z.object({
    bookingCount: z.number().optional(),
    bookingConfirmedCount: z.number().optional(),
    bookingConsumedCount: z.number().optional(),
    bookingCancelledCount: z.number().optional(),
    bookingNotShownCount: z.number().optional(),
    customerLifeTimeValue: z.string(),
  }),
  customer: bookingCustomer,
  hotel: bookingHotel,
  offer: bookingOffer,
  maxEditsReached: z.boolean().optional(),
  maxEditsSoonToBeReached: z.boolean().optional(),
  hasAnsweredToSurvey: z.boolean().optional(),
});
export type TunnelBookingDTO = z.infer<typeof TunnelBookingDTOSchema>;

/** What the booking-detail query holds. */
export interface DetailBooking {
  booking: TunnelBookingDTO;
}
