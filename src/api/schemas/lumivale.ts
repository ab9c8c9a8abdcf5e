import { z } from "zod";

import { AddonDTOSchema } from "./addons";
import { OpeningInformationDTOSchema } from "./equipment";
import {
  PositionSchema,
  PrepaymentSchema,
  PriceDTOSchema,
  SpecialClosureSchema,
  TimeOfDaySchema,
} from "./values";

/** A theme. A rate plan or booked offer with at least one of them is a Lumivale experience. */
export const LumivaleDTOSchema = z.object({
  id: z.string(),
  name: z.string(),
  displayName: z.string().optional(),
});
export type LumivaleDTO = z.infer<typeof LumivaleDTOSchema>;

const lumivaleEquipment = z.object({
  position: z.number(),
  id: z.number(),
  name: z.string(),
  icon: z.string(),
  displayNames: z.string(),
  description: z.string(),
  price: PriceDTOSchema.nullable(),
  isCharged: z.boolean(),
  openingClosingHours: z
    .object({
      specialClosure: SpecialClosureSchema,
      openingInformation: z.array(OpeningInformationDTOSchema),
    })
    .nullable(),
});

const lumivaleOfferPricing = z.object({
  offerPrice: PriceDTOSchema,
  discountPercentage: z.number(),
  comparativePrice: PriceDTOSchema,
  offerPriceWithoutBookingFees: PriceDTOSchema,
  onlinePaymentType: PrepaymentSchema.optional(),
});

/** An all-inclusive offer with a summary of its hotel. */
export const LumivaleOfferDTOSchema = z.object({
  id: z.number(),
  name: z.string(),
  lumivaleOfferThematics: z.array(z.string()),
  timeslot: z.object({ checkinTime: TimeOfDaySchema, checkoutTime: TimeOfDaySchema }),
  hotel: z.object({
    hotelId: z.number(),
    name: z.string(),
    address: z.string(),
    shortAddress: z.string(),
    slug: z.string(),
    starRating: z.number(),
    globalAverageRating: z.number(),
    group: z.string().nullable(),
    city: z.string(),
    countryCode: z.string(),
    position: PositionSchema,
    showPricesWithoutBookingFees: z.boolean(),
  }),
  photos: z.array(z.object({ normal: z.string(), isMain: z.boolean() })),
  assetName: z.string(),
  packagedAddons: z.array(AddonDTOSchema),
  equipments: z.array(lumivaleEquipment),
  capacity: z.number(),
  pricingInformation: lumivaleOfferPricing,
  pricingInformationB: lumivaleOfferPricing,
  videos: z.array(z.string()),
});
export type LumivaleOfferDTO = z.infer<typeof LumivaleOfferDTOSchema>;

/** The Lumivale offer that a hotel puts forward. */
export const FeaturedLumivaleOfferDTOSchema = z.object({
  id: z.number(),
  name: z.string(),
  packagedAddons: z.array(AddonDTOSchema),
});
export type FeaturedLumivaleOfferDTO = z.infer<typeof FeaturedLumivaleOfferDTOSchema>;
