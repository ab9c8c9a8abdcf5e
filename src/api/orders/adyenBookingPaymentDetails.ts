import { path, send, type RequestDescriptor } from "../operation";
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
});

/** Goes on with a payment after a further step or a return from another app. */
export const adyenBookingPaymentDetails = (input: Input) =>
  send<AdyenCheckoutResult>(adyenBookingPaymentDetailsRequest(input));
