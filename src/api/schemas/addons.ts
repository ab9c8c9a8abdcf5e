import { z } from "zod";

import { EmptyListSchema, PriceDTOSchema } from "./values";

/** One item of an add-on. */
export const AddonContentDTOSchema = z.object({
  id: z.number(),
  name: z.string(),
  price: PriceDTOSchema,
  description: z.string(),
  image: z.string(),
  relatedPhotos: z.array(z.string()),
  iconName: z.string(),
  ctaName: z.string(),
});
export type AddonContentDTO = z.infer<typeof AddonContentDTOSchema>;

/** An add-on of an offer, a rate plan or a booking. */
export const AddonDTOSchema = z.object({
  id: z.string(),
  category: z.string(),
  image: z.string().nullish(),
  /** Packaged add-ons carry a message id here, such as "common.addon.breakfast". */
  label: z.string(),
  quantity: z.number().optional(),
  totalPrice: PriceDTOSchema.optional(),
  unitPrice: PriceDTOSchema.optional(),
  maxUnit: z.number().nullish(),
  description: z.string().nullish(),
  addonNames: EmptyListSchema.optional(),
  addonList: z.array(AddonContentDTOSchema).optional(),
  shortName: z.string().optional(),
});
export type AddonDTO = z.infer<typeof AddonDTOSchema>;

export const HotelAddonCategoryDTOSchema = z.object({
  id: z.number(),
  name: z.string(),
  slug: z.string(),
  minPrice: PriceDTOSchema,
  image: z.string(),
});
export type HotelAddonCategoryDTO = z.infer<typeof HotelAddonCategoryDTOSchema>;

export const AmenitiesAccessIncludedDTOSchema = z.object({
  id: z.number(),
  displayName: z.string(),
  icon: z.string(),
  name: z.string(),
  slug: z.string(),
  /** The group under which the search filters offer this amenity. */
  groupId: z.number(),
});
export type AmenitiesAccessIncludedDTO = z.infer<typeof AmenitiesAccessIncludedDTOSchema>;
