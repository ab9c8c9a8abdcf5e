import { path, PAYMENT_TIME_LIMIT, send, type RequestDescriptor } from "../operation";
import type { AdyenCheckoutResult } from "../schemas/payments";

interface Input {
  bookingUuid: string;
  /** The vendor's details, unchanged. */
  paymentRequest: unknown;
}

export const adyenBookingPaymentDetailsRequest = ({
  bookingUuid,
  paymentRequest,
}: Input): RequestDescriptor => ({
  method: "post",
  url: path`/order/${bookingUuid}/adyen/payment-details`,
  data: paymentRequest,
  timeout: PAYMENT_TIME_LIMIT,
});

/** Goes on with a payment after a further step or a return from another app. */
export const adyenBookingPaymentDetails = (input: Input) =>
  send<AdyenCheckoutResult>(adyenBookingPaymentDetailsRequest(input));
