/** Lists of Lumivale offers and day passes, and what the filters offer about them. */
import { z } from "zod";

import { AddonDTOSchema } from "./addons";
import { AssetTypeAggregationsSchema } from "./hotelPage";
import { LumivaleOfferDTOSchema } from "./lumivale";
import { LatLngSchema, PaginationSchema, PhotoDTOSchema, PriceDTOSchema } from "./values";

/** How many offers a Lumivale theme has. */
export const OfferAggregationBucketSchema = z.object({ key: z.number(), doc_count: z.number() });
export type OfferAggregationBucket = z.infer<typeof OfferAggregationBucketSchema>;

export const ListLumivaleOfferFiltersOutputSchema = z.array(OfferAggregationBucketSchema);
export type ListLumivaleOfferFiltersOutput = z.infer<typeof ListLumivaleOfferFiltersOutputSchema>;

const thematicNames = z.array(z.object({ id: z.number(), name: z.string() }));
export const ListLumivaleOfferThematicsOutputSchema = thematicNames;
export type ListLumivaleOfferThematicsOutput = z.infer<typeof ListLumivaleOfferThematicsOutputSchema>;
export const ListOfferThematicsOutputSchema = thematicNames;
export type ListOfferThematicsOutput = z.infer<typeof ListOfferThematicsOutputSchema>;

export const ListLumivaleOffersByIdOutputSchema = z.object({ offers: z.array(LumivaleOfferDTOSchema) });
export type ListLumivaleOffersByIdOutput = z.infer<typeof ListLumivaleOffersByIdOutputSchema>;

export const ListLumivaleOffersBySlugOutputSchema = z.object({
  offers: z.array(LumivaleOfferDTOSchema),
  pagination: PaginationSchema,
});
export type ListLumivaleOffersBySlugOutput = z.infer<typeof ListLumivaleOffersBySlugOutputSchema>;

/** Add-ons by the name of their category; empty when the offer has none. */
export const ListOfferAddonsOutputSchema = z.record(z.string(), z.array(AddonDTOSchema));
export type ListOfferAddonsOutput = z.infer<typeof ListOfferAddonsOutputSchema>;

export const AmenitiesAccessIncludedGroupSchema = z.object({
  id: z.number(),
  name: z.string(),
  slug: z.string(),
  icon: z.string().optional(),
  isNew: z.boolean(),
  /** The heading; a group without one is never shown. */
  category: z.string().nullish(),
  position: z.number(),
});
export type AmenitiesAccessIncludedGroup = z.infer<typeof AmenitiesAccessIncludedGroupSchema>;

export const ListAmenitiesAccessIncludedGroupsOutputSchema = z.array(AmenitiesAccessIncludedGroupSchema);
export type ListAmenitiesAccessIncludedGroupsOutput = AmenitiesAccessIncludedGroup[];

const latitudeLongitude = z.object({ latitude: z.number(), longitude: z.number() });

const daypassOffer = z.object({
  name: z.string(),
  id: z.string(),
  mainAssetType: z.string(),
  shortDescription: z.string(),
  photos: z.array(z.string()),
  price: PriceDTOSchema,
  priceWithoutBookingFees: PriceDTOSchema,
  capacity: z.number(),
  childrenCapacity: z.number(),
});

export const SearchDaypassHotelDTOSchema = z.object({
  id: z.number(),
  name: z.string(),
  starRating: z.number(),
  slug: z.string(),
  city: z.string(),
  reviewCount: z.number(),
  reviewRating: z.number(),
  minimumOfferPrice: PriceDTOSchema,
  position: LatLngSchema,
  showPricesWithoutBookingFees: z.boolean(),
  photos: z.array(PhotoDTOSchema),
  /** By kind of space. */
  ratePlans: z.record(z.string(), z.array(daypassOffer)),
});
export type SearchDaypassHotelDTO = z.infer<typeof SearchDaypassHotelDTOSchema>;

export const ListDaypassHotelsOutputSchema = z.object({
  title: z.string(),
  aggregations: AssetTypeAggregationsSchema,
  filtersData: z.object({
    boundingBox: z.object({ northEastPoint: latitudeLongitude, southWestPoint: latitudeLongitude }),
  }),
  hotels: z.array(SearchDaypassHotelDTOSchema),
  /** `itemPerPage`, in the singular, unlike every other page. */
  pagination: PaginationSchema.omit({ itemsPerPage: true }).extend({ itemPerPage: z.number() }),
});
export type ListDaypassHotelsOutput = z.infer<typeof ListDaypassHotelsOutputSchema>;
