/** Answers about a single hotel, and lists of featured hotels. */
import { z } from "zod";

import { HotelAddonCategoryDTOSchema } from "./addons";
import { HotelCardDTOSchema, HotelsHomepageDTOSchema, SlotDTOSchema, TimeslotsSchema } from "./hotelCard";
import { OfferDTOSchema, RatePlanDTOSchema } from "./offers";
import { TaxesAndFeesInformationDTOSchema } from "./taxes";
import { PaginationSchema, PhotoDTOSchema, PriceDTOSchema } from "./values";

export const NextOfferAvailabilitiesDTOSchema = z.object({
  /** The next dates with offers, "yyyy-MM-dd". */
  date: z.array(z.string()),
  /** Of the first of them. */
  price: PriceDTOSchema,
});
export type NextOfferAvailabilitiesDTO = z.infer<typeof NextOfferAvailabilitiesDTOSchema>;

/** Rate plans are grouped by the labels in `timeslots`, in their order. */
const ratePlanAvailabilities = z.object({
  timeslots: TimeslotsSchema,
  rawTimeslots: z.array(SlotDTOSchema),
  offers: z.array(RatePlanDTOSchema).optional(),
});
export type RatePlanAvailabilities = z.infer<typeof ratePlanAvailabilities>;

const offerAvailabilities = ratePlanAvailabilities.extend({ offers: z.array(OfferDTOSchema).optional() });

export const AssetTypeAggregationsSchema = z.object({
  assetType: z.object({ buckets: z.array(z.object({ key: z.string(), doc_count: z.number() })) }),
});

export const ListHotelRatePlansOutputSchema = z.object({
  id: z.number(),
  slug: z.string(),
  nextAvailabilities: NextOfferAvailabilitiesDTOSchema.nullable(),
  nextLumivaleAvailabilities: NextOfferAvailabilitiesDTOSchema.nullable(),
  nextDaypassAvailabilities: NextOfferAvailabilitiesDTOSchema.nullable(),
  pricingInformation: z.never().optional(),
  offerAvailabilities: ratePlanAvailabilities.nullable(),
  offersLumivale: ratePlanAvailabilities.nullable(),
  offersDaypass: ratePlanAvailabilities.nullable(),
  aggregations: AssetTypeAggregationsSchema,
});
export type ListHotelRatePlansOutput = z.infer<typeof ListHotelRatePlansOutputSchema>;

export const ListHotelOffersOutputSchema = z.object({
  id: z.number(),
  slug: z.string(),
  nextAvailabilities: NextOfferAvailabilitiesDTOSchema.nullable(),
  nextLumivaleAvailabilities: NextOfferAvailabilitiesDTOSchema.nullable(),
  pricingInformation: z.never().optional(),
  offerAvailabilities: offerAvailabilities,
  offerLumivaleAvailabilities: offerAvailabilities.nullable(),
});
export type ListHotelOffersOutput = z.infer<typeof ListHotelOffersOutputSchema>;

/** "open" and "free_sale" can be booked. */
export const AvailabilityStatusSchema = z.enum(["closed", "request", "open", "free_sale"]);
export type AvailabilityStatus = z.infer<typeof AvailabilityStatusSchema>;

const dayAvailability = z.union([
  AvailabilityStatusSchema,
  z.object({
    status: AvailabilityStatusSchema,
    price: PriceDTOSchema,
    priceWithoutBookingFees: PriceDTOSchema,
    priceB: PriceDTOSchema,
    priceWithoutBookingFeesB: PriceDTOSchema,
  }),
]);
export type DayAvailability = z.infer<typeof dayAvailability>;

/** The calendar, by "yyyy-MM-dd". */
export const ListHotelAvailabilitiesOutputSchema = z.record(z.string(), dayAvailability);
export type ListHotelAvailabilitiesOutput = z.infer<typeof ListHotelAvailabilitiesOutputSchema>;

export const ListHotelAddonCategoriesOutputSchema = z.array(HotelAddonCategoryDTOSchema);
export type ListHotelAddonCategoriesOutput = z.infer<typeof ListHotelAddonCategoriesOutputSchema>;

export const GetHotelAddonsByCategoryOutputSchema = z.array(
  z.object({
    name: z.string(),
    description: z.string(),
    shortName: z.string(),
    ctaName: z.string(),
    price: PriceDTOSchema,
    minPrice: PriceDTOSchema,
    maxPrice: PriceDTOSchema,
    id: z.number(),
  }),
);
export type GetHotelAddonsByCategoryOutput = z.infer<typeof GetHotelAddonsByCategoryOutputSchema>;

/** One page of guests' reviews. */
export const ListHotelReviewsOutputSchema = z.object({
  globalAverageRating: z.number(),
  count: z.number(),
  reviews: z.array(
    z.object({
      date: z.string(),
      rating: z.number(),
      guestFirstName: z.string().nullable(),
      guestLastName: z.string(),
      guestComment: z.string(),
    }),
  ),
  pagination: PaginationSchema,
});
export type ListHotelReviewsOutput = z.infer<typeof ListHotelReviewsOutputSchema>;

export const ListHotelTaxesAndFeesOutputSchema = z.object({
  id: z.number(),
  name: z.string(),
  computedTaxesAndFees: z.object({
    inclusive: z.array(TaxesAndFeesInformationDTOSchema),
    exclusive: z.array(TaxesAndFeesInformationDTOSchema),
  }),
});
export type ListHotelTaxesAndFeesOutput = z.infer<typeof ListHotelTaxesAndFeesOutputSchema>;

export const ListHotelPhotosOutputSchema = z.array(
  z.object({
    position: z.number(),
    main: z.boolean(),
    originalPath: z.string(),
    labels: z.array(z.string()),
  }),
);
export type ListHotelPhotosOutput = z.infer<typeof ListHotelPhotosOutputSchema>;

const references = z.array(z.object({ id: z.number(), name: z.string() }));
export const ListHotelEquipmentsOutputSchema = references;
export type ListHotelEquipmentsOutput = z.infer<typeof ListHotelEquipmentsOutputSchema>;
export const ListHotelAssetEquipmentsOutputSchema = references;
export type ListHotelAssetEquipmentsOutput = z.infer<typeof ListHotelAssetEquipmentsOutputSchema>;

const crossSalePhoto = PhotoDTOSchema.omit({ position: true, types: true, isDayPassMain: true });
export const ListCrossSaleHotelOutputSchema = z.object({
  hotels: z.array(
    HotelCardDTOSchema.extend({
      photos: z.array(crossSalePhoto),
      sortedPhotos: z.array(crossSalePhoto).optional(),
    }),
  ),
});
export type ListCrossSaleHotelOutput = z.infer<typeof ListCrossSaleHotelOutputSchema>;

export const ListHomePageHotelsOutputSchema = z.array(HotelsHomepageDTOSchema);
export type ListHomePageHotelsOutput = z.infer<typeof ListHomePageHotelsOutputSchema>;
