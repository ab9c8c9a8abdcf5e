import { path, send, type RequestDescriptor } from "../operation";

interface Input {
  uuid: string;
  paymentRequest: object;
}

export const sendGiftCardAdyenPaymentDetailsRequest = ({
  uuid,
  paymentRequest,
}: Input): RequestDescriptor => ({
  method: "post",
  url: path`/loyalty/gift-card/${uuid}/adyen/payment-details`,
  data: paymentRequest,
});

export const sendGiftCardAdyenPaymentDetails = (input: Input) =>
  send<unknown>(sendGiftCardAdyenPaymentDetailsRequest(input));
