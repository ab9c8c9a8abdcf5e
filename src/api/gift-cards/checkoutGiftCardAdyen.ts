import { path, send, type RequestDescriptor } from "../operation";

interface Input {
  uuid: string;
  paymentRequest: object;
}

export const checkoutGiftCardAdyenRequest = ({ uuid, paymentRequest }: Input): RequestDescriptor => ({
  method: "post",
  url: path`/loyalty/gift-card/${uuid}/adyen/checkout`,
  data: paymentRequest,
});

export const checkoutGiftCardAdyen = (input: Input) => send<unknown>(checkoutGiftCardAdyenRequest(input));
