import { path, PAYMENT_TIME_LIMIT, send, type RequestDescriptor } from "../operation";
import type { StripeCheckoutResult } from "../schemas/payments";

interface Input {
  bookingUuid: string;
  userLanguage: string;
  userCurrency: string;
  data: { paymentMethodId?: string; paymentIntentId?: string };
}

export const stripeBookingCheckoutRequest = ({
  bookingUuid,
  userLanguage,
  userCurrency,
  data,
}: Input): RequestDescriptor => ({
  method: "post",
  url: path`/order/${bookingUuid}/stripe/checkout`,
  headers: { "X-Zelmor-Language": userLanguage, "X-Zelmor-Currency": userCurrency },
  data,
  timeout: PAYMENT_TIME_LIMIT,
});

export const stripeBookingCheckout = (input: Input) =>
  send<StripeCheckoutResult>(stripeBookingCheckoutRequest(input));
