/** The hotel search: what it is asked and what it answers. */
import { z } from "zod";

import { HotelCardDTOSchema, HotelListTypeSchema, ThematicSchema } from "./hotelCard";
import { BoundingBoxSchema, LatLngSchema, PaginationSchema, PositionSchema, PriceDTOSchema } from "./values";

/**
 * The query of every search request. Texts, numbers and flags of incoming links pass through unchecked, so the
 * server decides what it makes of them.
 */
export interface SearchRequestDTO {
  placeId?: string;
  placeSlug?: string;
  /** Four numbers joined by commas: north-east latitude and longitude, south-west latitude and longitude. */
  boundingBox?: string;
  /** Latitude, longitude. */
  centroid?: [number, number];
  /** Longitude, latitude. */
  userLocation?: [number, number];
  /** "yyyy-MM-dd" */
  checkinDate?: string;
  /** "HH:mm", only with today's date. */
  userCurrentTime?: string;
  /** An hour label from "6am" to "9pm". */
  checkinTime?: string;
  checkoutTime?: string;
  /** Hours, 1 to 9. */
  duration?: number;
  stars?: (number | string)[];
  equipments?: (number | string)[];
  assetEquipments?: (number | string)[];
  addonCategoryIds?: (number | string)[];
  offerThematicIds?: (number | string)[];
  lumivaleOfferIds?: (number | string)[];
  lumivaleOfferThematicIds?: (number | string)[] | number | string;
  amenitiesAccessIncludedGroupIds?: (number | string)[];
  superFilterIds?: (number | string)[] | number | string;
  priceRangeMin?: number;
  priceRangeMax?: number;
  sort?: string;
  sortMethodVersion?: string;
  immediateConfirmation?: boolean;
  payAtTheHotel?: boolean;
  withoutOnlinePayment?: boolean;
  isPoolIncluded?: boolean;
  promoCodeEnabled?: boolean;
  giftCardEnabled?: boolean;
  cashPaymentAccepted?: boolean;
  lumivaleOffer?: boolean;
  bedding?: unknown;
  features?: unknown;
  roomAdultsCapacity?: number;
  roomChildrenCapacity?: number;
  page?: number;
  maxResult?: number;
}

export const POITypeSchema = z.enum(["airport", "city", "address", "trainstation", "subway"]);
export type POIType = z.infer<typeof POITypeSchema>;

export const SearchHotelAggregationBucketSchema = z.object({
  /** The id or value counted. */
  key: z.union([z.number(), z.string()]),
  doc_count: z.number(),
  top_reverse_nested: z.object({ doc_count: z.number() }).optional(),
});
export type SearchHotelAggregationBucket = z.infer<typeof SearchHotelAggregationBucketSchema>;

export const AggregationSchema = z.object({
  buckets: z.array(SearchHotelAggregationBucketSchema).nullable(),
});
export type Aggregation = z.infer<typeof AggregationSchema>;

/** How many hotels of the whole result match each value of each filter. */
export const SearchHotelAggregationSchema = z.object({
  stars: AggregationSchema,
  equipments: AggregationSchema,
  assetEquipments: AggregationSchema,
  addons: AggregationSchema,
  offerType: AggregationSchema,
  offerThematics: AggregationSchema,
  lumivaleOfferThematics: AggregationSchema,
  amenitiesAccessIncludedGroupIds: AggregationSchema,
  activeHotels: AggregationSchema,
  superFilters: AggregationSchema,
});
export type SearchHotelAggregation = z.infer<typeof SearchHotelAggregationSchema>;

const understoodSearch = z.object({
  boundingBox: BoundingBoxSchema,
  centroid: LatLngSchema,
  zoom: z.number(),
  selectedAddress: z.string(),
  priceRange: z.object({ min: PriceDTOSchema, max: PriceDTOSchema }),
  poiId: z.number().optional(),
});

export const ListHotelsOutputSchema = z.object({
  hotels: z.array(HotelCardDTOSchema).optional(),
  aggregations: SearchHotelAggregationSchema,
  filtersData: understoodSearch.extend({ poiType: POITypeSchema.nullish() }),
  seoContent: z
    .object({
      searchPageTitle: z.string().nullish(),
      searchMetaTitle: z.string().nullish(),
      searchPageDescription: z.string(),
      searchIntroductionText: z.string(),
    })
    .optional(),
  pagination: PaginationSchema,
  /** Offered when nothing was found. */
  nearestSearchPage: z.object({ slug: z.string(), name: z.string() }).nullish(),
  canonicalUrls: z.record(z.string(), z.string()),
  sortMethod: z.string(),
  sortMethodVersion: z.string().nullable(),
  /** A fixed search page, for which the sort method is remembered. */
  isSearchPageStatic: z.boolean().optional(),
  /** Milliseconds from sending to receiving, added on the device. */
  response_duration: z.number().optional(),
});
export type ListHotelsOutput = z.infer<typeof ListHotelsOutputSchema>;

const markerPrices = z.object({
  minimumPrice: PriceDTOSchema.nullable(),
  minimumPriceWithoutBookingFees: PriceDTOSchema.nullable(),
});

/** One hotel on the map. */
export const HotelMarkerDTOSchema = z.object({
  id: z.number(),
  minimumPrice: PriceDTOSchema.nullable(),
  slug: z.string(),
  isExhausted: z.boolean().optional(),
  position: PositionSchema.nullable(),
  type: HotelListTypeSchema,
  minimumPriceWithoutBookingFees: PriceDTOSchema.nullable(),
  /** With all taxes included. */
  pricesB: markerPrices,
  prices: markerPrices,
  showPricesWithoutBookingFees: z.boolean(),
  thematics: z.array(ThematicSchema).nullable(),
});
export type HotelMarkerDTO = z.infer<typeof HotelMarkerDTOSchema>;

export const ListHotelMarkersOutputSchema = z.object({
  hotels: z.array(HotelMarkerDTOSchema),
  filtersData: z
    .object({
      centroid: LatLngSchema.optional(),
      zoom: z.number().optional(),
      boundingBox: BoundingBoxSchema,
      poiType: POITypeSchema.nullish(),
      selectedAddress: z.string().optional(),
    })
    .optional(),
  aggregations: SearchHotelAggregationSchema.optional(),
});
export type ListHotelMarkersOutput = z.infer<typeof ListHotelMarkersOutputSchema>;

export const CountListHotelOutputSchema = z.object({ count: z.number(), filtersData: understoodSearch });
export type CountListHotelOutput = z.infer<typeof CountListHotelOutputSchema>;

export const ListHotelsByIdOutputSchema = z.array(HotelCardDTOSchema);
export type ListHotelsByIdOutput = z.infer<typeof ListHotelsByIdOutputSchema>;
