import { path, send, type RequestDescriptor } from "../operation";

interface Input {
  giftcardUuid: string;
}

export const getGiftCardAdyenConfigRequest = ({ giftcardUuid }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/loyalty/gift-card/${giftcardUuid}/adyen-config`,
});

export const getGiftCardAdyenConfig = (input: Input) => send<unknown>(getGiftCardAdyenConfigRequest(input));
