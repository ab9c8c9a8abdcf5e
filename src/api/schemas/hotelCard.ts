import { z } from "zod";

import { EquipmentHotelCardDTOSchema } from "./equipment";
import { FeaturedLumivaleOfferDTOSchema } from "./lumivale";
import { PhotoDTOSchema, PositionSchema, PrepaymentSchema, PriceDTOSchema, TimeOfDaySchema } from "./values";

export const SlotDTOSchema = z.object({
  startHour: z.string(),
  endHour: z.string(),
  /** Lengths, in minutes, of the sliding stays that the slot offers. */
  duration: z.array(z.number()).optional(),
});
export type SlotDTO = z.infer<typeof SlotDTOSchema>;

/** Time slots arrive as records or as mere labels; null means no availability. */
export const TimeslotsSchema = z.union([z.array(SlotDTOSchema), z.array(z.string())]).nullable();
export type Timeslots = z.infer<typeof TimeslotsSchema>;

/** The prices of a hotel in a list. Its twin in "B" includes all taxes. */
export const HotelCardPricingSchema = z.object({
  minimumOfferPrice: PriceDTOSchema.nullable(),
  comparativePrice: PriceDTOSchema.nullable(),
  maximumBookingFees: PriceDTOSchema.nullable(),
  discountPercentage: z.number(),
  hasIncludedTaxesAndFees: z.boolean().optional(),
  displayOfferPrice: z.boolean(),
  onlineMaxReductionPercentage: z.number().nullable(),
  minimumOfferPriceWithoutBookingFees: PriceDTOSchema.nullable(),
});
export type HotelCardPricing = z.infer<typeof HotelCardPricingSchema>;

export const BreadcrumbSchema = z.array(
  z.object({ name: z.string(), jsonName: z.string(), href: z.string() }),
);

export const ThematicSchema = z.object({ id: z.number(), name: z.string(), translatedName: z.string() });

export const HotelListTypeSchema = z.enum(["lumivale", "default"]);

/** One hotel in a result list. */
export const HotelCardDTOSchema = z.object({
  offerAvailabilities: z.object({ timeslots: TimeslotsSchema }).nullable(),
  isBookable: z.boolean(),
  isGiftCardEnabled: z.boolean(),
  type: HotelListTypeSchema,
  id: z.number(),
  name: z.string(),
  starRating: z.number(),
  slug: z.string(),
  photos: z.array(PhotoDTOSchema),
  sortedPhotos: z.array(PhotoDTOSchema).optional(),
  review: z.object({ globalAverageRating: z.number(), count: z.number() }).optional(),
  city: z.string(),
  countryCode: z.string(),
  isPromoCodeEnabled: z.boolean(),
  hotelDistanceFromLocation: z.number().optional(),
  searchContextPrepaymentType: PrepaymentSchema,
  pricingInformation: HotelCardPricingSchema.optional(),
  pricingInformationB: HotelCardPricingSchema,
  /** Without one, the hotel has no marker on the map. */
  position: PositionSchema.nullable(),
  isPoolIncluded: z.boolean(),
  breadcrumb: BreadcrumbSchema,
  featuredLumivaleOffer: FeaturedLumivaleOfferDTOSchema.nullish(),
  showPricesWithoutBookingFees: z.boolean(),
  thematics: z.array(ThematicSchema).nullish(),
  hotelEquipments: z.array(EquipmentHotelCardDTOSchema).optional(),
  assetEquipments: z.array(EquipmentHotelCardDTOSchema).optional(),
  beddings: z.array(EquipmentHotelCardDTOSchema).optional(),
  /** 13 marks a new hotel, whose card shows no rating. */
  superfilters: z.array(z.number()).optional(),
  chain: z.string().nullish(),
  group: z.string().nullish(),
  minCheckInTime: TimeOfDaySchema.nullish(),
  maxCheckOutTime: TimeOfDaySchema.nullish(),
  bookingFeesCollector: z.string().optional(),
});
export type HotelCardDTO = z.infer<typeof HotelCardDTOSchema>;

/** A labelled group of featured hotels. */
export const HotelsHomepageDTOSchema = z.object({
  id: z.number(),
  label: z.string(),
  slug: z.string(),
  hotels: z.array(HotelCardDTOSchema),
});
export type HotelsHomepageDTO = z.infer<typeof HotelsHomepageDTOSchema>;
