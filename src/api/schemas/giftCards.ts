import { z } from "zod";

export const CreateGiftCardOutputSchema = z.object({
  giftCardUuid: z.string(),
  stripePublishableKey: z.string(),
});
export type CreateGiftCardOutput = z.infer<typeof CreateGiftCardOutputSchema>;

/** By two-letter country code; `promotionRate` is a percentage. */
export const ListGiftCardDiscountOutputSchema = z.object({
  discount: z.record(z.string(), z.object({ promotionRate: z.number() })).nullable(),
});
export type ListGiftCardDiscountOutput = z.infer<typeof ListGiftCardDiscountOutputSchema>;
