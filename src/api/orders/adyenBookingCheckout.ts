import { path, PAYMENT_TIME_LIMIT, send, type RequestDescriptor } from "../operation";
import type { AdyenCheckoutResult } from "../schemas/payments";

interface Input {
  bookingUuid: string;
  /** `data` is the vendor's own payment data. */
  paymentRequest: { data: unknown; isValid: boolean };
}

export const adyenBookingCheckoutRequest = ({ bookingUuid, paymentRequest }: Input): RequestDescriptor => ({
  method: "post",
  url: path`/order/${bookingUuid}/adyen/checkout`,
  data: paymentRequest,
  timeout: PAYMENT_TIME_LIMIT,
});

export const adyenBookingCheckout = (input: Input) =>
  send<AdyenCheckoutResult>(adyenBookingCheckoutRequest(input));
