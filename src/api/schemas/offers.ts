/** What a hotel sells for a date: the offer, and the rate plan on which booking works. */
import { z } from "zod";

import { AddonDTOSchema, AmenitiesAccessIncludedDTOSchema } from "./addons";
import { DataLayerDTOSchema } from "./dataLayer";
import { EquipmentDTOSchema } from "./equipment";
import { LumivaleDTOSchema } from "./lumivale";
import { OfferPolicySchema, RatePlanPolicyDTOSchema } from "./policies";
import { TaxesAndFeesDTOSchema } from "./taxes";
import { EmptyListSchema, PrepaymentSchema, PriceDTOSchema } from "./values";

const offerType = z.enum([
  "zelmor.zelmor_pm",
  "zelmor.zelmor_am",
  "zelmor.late_break",
  "zelmor.early",
  "zelmor.day",
]);

const offerPricing = z.object({
  offerPrice: PriceDTOSchema,
  offerPriceWithIncludedTaxesAndFees: PriceDTOSchema.optional(),
  onlinePaymentFinalPrice: PriceDTOSchema.optional(),
  onlinePaymentOfferPrice: PriceDTOSchema.optional(),
  onlinePaymentPriceDifference: PriceDTOSchema.optional(),
  offerPriceWithoutBookingFees: PriceDTOSchema,
  offerReducedPrice: PriceDTOSchema.optional(),
  onlinePaymentReduction: PriceDTOSchema,
  comparativePrice: PriceDTOSchema,
  discountPercentage: z.number(),
  maximumBookingFees: PriceDTOSchema,
  hasIncludedTaxesAndFees: z.boolean().optional(),
  onlinePaymentType: PrepaymentSchema,
  reductionPercentages: z
    .object({
      percentagePaymentAtTheHotel: z.number(),
      percentagePaymentOnline: z.number().nullable(),
    })
    .optional(),
});

const ratePlanPricing = z.object({
  offerPrice: PriceDTOSchema,
  offerPriceWithoutBookingFees: PriceDTOSchema,
  onlinePaymentReduction: PriceDTOSchema,
  comparativePrice: PriceDTOSchema,
  discountPercentage: z.number(),
  maximumBookingFees: PriceDTOSchema,
  onlinePaymentType: PrepaymentSchema,
});

const offerAddonItem = z.object({
  id: z.string(),
  label: z.string(),
  description: z.string(),
  shortName: z.string(),
  addonNames: z.array(z.string()),
  addonList: z.array(
    z.object({
      name: z.string(),
      price: PriceDTOSchema,
      description: z.string(),
      image: z.string().optional(),
      relatedPhotos: z.array(z.string()).optional(),
      iconName: z.string().optional(),
      ctaName: z.string().optional(),
    }),
  ),
});

/** What offer and rate plan have in common. */
const soldUnit = z.object({
  id: z.string(),
  type: offerType,
  /** Label of the time slot; rate plans are grouped by it. */
  timeslot: z.string(),
  period: z.string().nullish(),
  /** A value that begins with "room." is a message id; so for `bedding`. */
  view: z.string().nullable(),
  bedding: z.string(),
  name: z.string(),
  assetName: z.string().optional(),
  assetDescription: z.string().nullable(),
  assetPhoto: z.string().optional(),
  assetPhotos: z.array(z.string()),
  photo: z.object({ normal: z.string(), isMain: z.boolean() }).optional(),
  equipments: z.array(EquipmentDTOSchema).optional(),
  reassurances: z.object({
    freeCancellation: z.boolean().optional(),
    needPrepayment: z.boolean(),
    /** "full" when the whole price is prepaid. */
    prepaymentType: z.string(),
    /** The hotel confirms each booking, within `onRequestWaitingTime` hours. */
    isOnRequest: z.boolean(),
  }),
  isExhausted: z.boolean(),
  surface: z.string().optional(),
  dataLayer: DataLayerDTOSchema.optional(),
  packagedAddons: z.array(AddonDTOSchema),
  description: z.string().optional(),
  condition: z.string().nullish(),
  poolIncluded: z.boolean(),
  poolsCount: z.number().nullish(),
  reducedPriceApplication: z.string().nullish(),
  cabanaAssetType: z.string().optional(),
  maximumPurchasePerReservation: z.number().nullish(),
  reducedPriceUpperLimit: z.number().nullish(),
  reducedPriceLowerLimit: z.number().nullish(),
  freeEntryMaximumAge: z.number().nullish(),
  capacity: z.number().optional(),
  isLinkedTo: z.array(z.number()),
  lungeChairIncluded: z.boolean(),
  isTopGrouping: z.boolean(),
  poolCharacteristics: z.array(z.string()),
  balcony: z.union([z.boolean(), z.string()]),
  addonsIncludedInOffer: z.array(z.string()).optional(),
  isParent: z.boolean(),
  hasBath: z.boolean(),
  hasShower: z.boolean(),
  sortedPhotos: z.array(z.string()).optional(),
  onRequestWaitingTime: z.number(),
  childrenCapacity: z.number().optional(),
  isSmokingAllowed: z.boolean().optional(),
  thematics: z.array(z.number()),
  offerEvent: z.string().nullable(),
  experiences: z.array(z.object({ id: z.number(), name: z.string() })),
  offerVideo: z.string().nullish(),
  sortedVideos: z.array(z.string()).optional(),
});

export const OfferDTOSchema = soldUnit.extend({
  pricingInformation: offerPricing,
  offerPhoto: z.string().nullish(),
  amenitiesAccessIncluded: z.array(AmenitiesAccessIncludedDTOSchema),
  addons: z.array(offerAddonItem),
  policies: z.array(OfferPolicySchema),
});
export type OfferDTO = z.infer<typeof OfferDTOSchema>;

export const RatePlanDTOSchema = soldUnit.extend({
  /** Length of a sliding stay in minutes. */
  duration: z.number().optional(),
  /** A sliding stay: the guest chooses the arrival time and stays for `duration`. */
  isDurationOverride: z.boolean().optional(),
  pricingInformation: ratePlanPricing,
  pricingInformationB: ratePlanPricing,
  /** The kind of space sold; day passes are told apart by it. */
  mainAssetType: z.string(),
  shortName: z.string(),
  offerPhoto: z.string().optional(),
  amenitiesAccessIncluded: z.array(AmenitiesAccessIncludedDTOSchema).optional(),
  addons: z.array(AddonDTOSchema),
  specialAccessAddons: z.array(AddonDTOSchema),
  shortDescription: z.string().optional(),
  checkinInstructions: z.string().optional(),
  stayInspiration: z.string().optional(),
  policies: z.array(RatePlanPolicyDTOSchema),
  lumivaleOfferThematics: z.array(LumivaleDTOSchema),
  taxesAndFees: z.union([TaxesAndFeesDTOSchema, EmptyListSchema]),
  isBookableOnDate: z.boolean().optional(),
});
export type RatePlanDTO = z.infer<typeof RatePlanDTOSchema>;
