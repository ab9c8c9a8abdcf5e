/** The hotel page record. */
import { z } from "zod";

import { DataLayerDTOSchema } from "./dataLayer";
import { EquipmentDTOSchema, EquipmentHotelCardDTOSchema } from "./equipment";
import { BreadcrumbSchema, HotelCardPricingSchema, ThematicSchema, TimeslotsSchema } from "./hotelCard";
import { HotelSpecificConditionsDTOSchema } from "./hotelConditions";
import { FeaturedLumivaleOfferDTOSchema, LumivaleDTOSchema, LumivaleOfferDTOSchema } from "./lumivale";
import { OfferDTOSchema } from "./offers";
import { CancellationPolicyItemSchema } from "./policies";
import { TaxesAndFeesInformationDTOSchema } from "./taxes";
import { PhotoDTOSchema, PositionSchema, PrepaymentSchema, PriceDTOSchema, TimeOfDaySchema } from "./values";

export const ReviewDTOSchema = z.object({
  id: z.number(),
  submitDate: z.string(),
  averageRating: z.number(),
  locationRating: z.number(),
  checkinRating: z.number(),
  hotelFacilitiesRating: z.number(),
  roomQualityRating: z.number(),
  roomQuietnessRating: z.number(),
  roomCleanlinessRating: z.number(),
  valueForMoneyRating: z.number(),
  offerType: z.string(),
  firstName: z.string().optional(),
  comment: z.string().optional(),
});
export type ReviewDTO = z.infer<typeof ReviewDTOSchema>;

export const HighLightDTOSchema = z.object({
  id: z.number(),
  category: z.string(),
  position: z.number(),
  icon: z.string(),
  /** The highlight's text. */
  translations: z.string(),
  segment: z.enum(["leisure", "default"]),
});
export type HighLightDTO = z.infer<typeof HighLightDTOSchema>;

/** Unlike a hotel card's, these prices needn't say whether they are to be shown. */
const hotelPricing = HotelCardPricingSchema.extend({ displayOfferPrice: z.boolean().optional() });

const reviewSummary = z.object({
  checkinAverageRating: z.number(),
  globalAverageRating: z.number(),
  hotelFacilitiesAverageRating: z.number(),
  locationAverageRating: z.number(),
  roomCleanlinessAverageRating: z.number(),
  roomQualityAverageRating: z.number(),
  roomQuietnessAverageRating: z.number(),
  valueForMoneyAverageRating: z.number(),
  staffAverageRating: z.number(),
  count: z.number(),
  /** Reviews with a comment. */
  acceptedReviewsCount: z.number(),
  reviews: z.array(ReviewDTOSchema).optional(),
  tier: z.number(),
});

const offerCount = z.object({ count: z.number() });
const moreOffers = z.object({ count: z.number(), price: PriceDTOSchema });

export const HotelDTOSchema = z.object({
  id: z.number(),
  name: z.string(),
  staycationOfferName: z.string().optional(),
  slug: z.string(),
  address: z.string(),
  postalCode: z.string(),
  description: z.string(),
  daypassDescription: z.string().nullish(),
  descriptionDaycation: z.string().nullish(),
  descriptionStaycation: z.string().nullish(),
  starRating: z.number(),
  direction: z.string(),
  maxCheckOutTime: TimeOfDaySchema.nullish(),
  minCheckInTime: TimeOfDaySchema.nullish(),
  addonsIncludedInOffer: z.array(z.string()).nullish(),
  equipments: z.array(EquipmentDTOSchema),
  bookingFeesCollector: z.string().optional(),
  hotelDistanceFromLocation: z.number().optional(),
  isPoolIncluded: z.boolean(),
  isPromoCodeEnabled: z.boolean(),
  isGiftCardEnabled: z.boolean(),
  exclusiveTaxesAndFees: z.array(TaxesAndFeesInformationDTOSchema),
  inclusiveTaxesAndFees: z.array(TaxesAndFeesInformationDTOSchema),
  breadcrumb: BreadcrumbSchema,
  pricingInformation: hotelPricing.optional(),
  pricingInformationB: hotelPricing,
  showPricesWithoutBookingFees: z.boolean(),
  photos: z.array(PhotoDTOSchema),
  sortedPhotos: z.array(PhotoDTOSchema).optional(),
  review: reviewSummary.optional(),
  offerEvents: z.array(z.string()).optional(),
  offerAvailabilities: z
    .object({ timeslots: TimeslotsSchema, offers: z.array(OfferDTOSchema).optional() })
    .nullish(),
  dataLayer: DataLayerDTOSchema.nullish(),
  position: PositionSchema.nullable(),
  city: z.string(),
  reassurances: z.object({
    freeCancellation: z.boolean().optional(),
    needPrepayment: z.boolean(),
    isOnRequest: z.boolean(),
  }),
  /** Web address of the hotel page by locale ("en-us"). */
  canonicalUrls: z.record(z.string(), z.string()),
  highlights: z.array(HighLightDTOSchema).optional(),
  specificConditions: HotelSpecificConditionsDTOSchema,
  aggregations: z.object({ zelmor: offerCount, daycation: offerCount, staycation: offerCount }).optional(),
  moreZelmorOffers: moreOffers.optional(),
  moreDaycationOffers: moreOffers.optional(),
  moreStaycationOffers: moreOffers.optional(),
  searchContextPrepaymentType: PrepaymentSchema.optional(),
  timezone: z.string(),
  countryCode: z.string(),
  group: z.string().nullish(),
  chain: z.string().nullish(),
  countrySlug: z.string(),
  dayCommission: z.number(),
  isTest: z.boolean(),
  lumivaleOffers: z.array(LumivaleOfferDTOSchema).optional(),
  lumivaleOfferThematics: z.array(LumivaleDTOSchema),
  featuredLumivaleOffer: FeaturedLumivaleOfferDTOSchema.nullish(),
  thematics: z.array(ThematicSchema).optional(),
  hotelEquipments: z.array(EquipmentHotelCardDTOSchema).optional(),
  assetEquipments: z.array(EquipmentHotelCardDTOSchema).optional(),
  beddings: z.array(EquipmentHotelCardDTOSchema).optional(),
  /** 13 marks a new hotel, for which no rating is shown. */
  superfilters: z.array(z.number()).optional(),
  isConnectivity: z.boolean().optional(),
  cancellationPolicy: z.array(CancellationPolicyItemSchema).nullish(),
});
export type HotelDTO = z.infer<typeof HotelDTOSchema>;
