import { z } from "zod";

import { PriceDTOSchema } from "./values";

export const CancellationTypeSchema = z.enum(["none", "flex-cancellation", "free-cancellation"]);
export type CancellationType = z.infer<typeof CancellationTypeSchema>;

export const PaymentTypeSchema = z.enum(["at-the-hotel", "credit-card-tokenization", "online"]);
export type PaymentType = z.infer<typeof PaymentTypeSchema>;

export const BookingFeesCollectorSchema = z.enum(["zelmor", "hotel", "none"]);

const policySlotPrice = z.object({
  /** Without booking fees. */
  baseAmount: PriceDTOSchema,
  withBookingFeesAmount: PriceDTOSchema,
  withTaxesAndFeesAndBookingFeesAmount: PriceDTOSchema,
});

/** One way to pay for and cancel a rate plan, with its prices. Members in "B" include all taxes. */
export const RatePlanPolicyDTOSchema = z.object({
  uuid: z.string(),
  bookingFeesCollection: BookingFeesCollectorSchema,
  paymentType: PaymentTypeSchema,
  isActive: z.boolean(),
  slotPriceWithPolicyReduction: policySlotPrice,
  slotPriceWithPolicyReductionB: policySlotPrice,
  slotPrice: policySlotPrice,
  reductionPercentage: z.number().nullable(),
  reductionAmount: PriceDTOSchema,
  comparativeReductionPercentage: z.number(),
  comparativePrice: PriceDTOSchema,
  reductionAmountB: PriceDTOSchema,
  comparativeReductionPercentageB: z.number(),
  comparativePriceB: PriceDTOSchema,
  cancellationPolicy: z.object({
    type: CancellationTypeSchema,
    isRefundable: z.boolean(),
    isCancellable: z.boolean(),
    /** Hours before check-in until which a flexible booking is cancelled free of charge. */
    cancellationLimit: z.number().nullish(),
  }),
});
export type RatePlanPolicyDTO = z.infer<typeof RatePlanPolicyDTOSchema>;

export const OfferBookingPolicySchema = z.object({
  bookingFeesCollection: z.string(),
  updateEnabled: z.boolean(),
});
export type OfferBookingPolicy = z.infer<typeof OfferBookingPolicySchema>;

export const OfferCancellationPolicySchema = z.object({
  enabled: z.boolean(),
  timeLimit: z.number().nullish(),
  timeReference: z.string().optional(),
  canBeCredited: z.boolean().optional(),
});
export type OfferCancellationPolicy = z.infer<typeof OfferCancellationPolicySchema>;

export const ReinsuranceTypeSchema = z.object({
  name: z.string(),
  type: z.enum(["default", "information"]),
  values: z.unknown(),
});
export type ReinsuranceType = z.infer<typeof ReinsuranceTypeSchema>;

export const OfferPolicySchema = z.object({
  provider: z.string(),
  priceReduction: z.number(),
  offerBookingPolicy: OfferBookingPolicySchema,
  offerCancellationPolicy: OfferCancellationPolicySchema,
  reinsurance: z.array(ReinsuranceTypeSchema).optional(),
  paymentType: PaymentTypeSchema,
});
export type OfferPolicy = z.infer<typeof OfferPolicySchema>;

/** The cancellation terms of a hotel for one way of payment. */
export const CancellationPolicyItemSchema = z.object({
  uuid: z.string(),
  paymentType: z.string(),
  offerCancellationPolicy: OfferCancellationPolicySchema,
});
export type CancellationPolicyItem = z.infer<typeof CancellationPolicyItemSchema>;
