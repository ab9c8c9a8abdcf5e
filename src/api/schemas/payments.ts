/** Answers of the payment operations of an order. */
import { z } from "zod";

export const StripeCheckoutResultSchema = z.object({
  error: z.string().optional(),
  /** false: paid. */
  requiresAction: z.boolean(),
  paymentGatewayClientSecret: z.string(),
});
export type StripeCheckoutResult = z.infer<typeof StripeCheckoutResultSchema>;

export const AdyenCheckoutResultSchema = z.object({
  /** A further step, in the vendor's own form. */
  action: z.looseObject({ type: z.string() }).optional(),
  /** "received" means paid; anything else is a refusal. */
  status: z.string().optional(),
  resultCode: z.string().optional(),
  refusalReason: z.string().optional(),
});
export type AdyenCheckoutResult = z.infer<typeof AdyenCheckoutResultSchema>;

export const OrderAdyenPaymentMethodsSchema = z.object({
  paymentMethods: z.array(z.looseObject({ type: z.string() })),
});
export type OrderAdyenPaymentMethods = z.infer<typeof OrderAdyenPaymentMethodsSchema>;

export const BookingAdyenConfigSchema = z.object({ environment: z.string(), clientKey: z.string() });
export type BookingAdyenConfig = z.infer<typeof BookingAdyenConfigSchema>;
