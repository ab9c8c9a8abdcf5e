import { z } from "zod";

import { FeaturedLumivaleOfferDTOSchema } from "./lumivale";
import { PhotoDTOSchema, PriceDTOSchema } from "./values";

const favoritePricing = z.object({
  /** An amount of 0 means that the hotel has no offer. */
  minimumOfferPrice: PriceDTOSchema,
  minimumOfferPriceWithoutBookingFees: PriceDTOSchema,
  comparativePrice: PriceDTOSchema,
  maximumBookingFees: PriceDTOSchema,
  discountPercentage: z.number(),
});

export const FavoriteDTOSchema = z.object({
  id: z.number(),
  city: z.string(),
  name: z.string(),
  photos: z.array(PhotoDTOSchema),
  starRating: z.number(),
  globalAverageReviewNote: z.number().optional(),
  hotelSlug: z.string(),
  category: z.string(),
  pricingInformation: favoritePricing,
  pricingInformationB: favoritePricing,
  isPoolIncluded: z.boolean(),
  totalReview: z.number(),
  hasLumivaleAvailable: z.boolean(),
  featuredLumivaleOffer: FeaturedLumivaleOfferDTOSchema.nullable(),
  showPricesWithoutBookingFees: z.boolean(),
});
export type FavoriteDTO = z.infer<typeof FavoriteDTOSchema>;
