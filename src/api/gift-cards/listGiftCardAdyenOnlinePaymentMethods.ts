import { path, send, type RequestDescriptor } from "../operation";

interface Input {
  uuid: string;
}

export const listGiftCardAdyenOnlinePaymentMethodsRequest = ({ uuid }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/loyalty/gift-card/${uuid}/adyen/online-payment-methods`,
});

export const listGiftCardAdyenOnlinePaymentMethods = (input: Input) =>
  send<unknown>(listGiftCardAdyenOnlinePaymentMethodsRequest(input));
