import { send, type RequestDescriptor } from "../operation";
import type { CreateGiftCardOutput } from "../schemas/giftCards";

interface Input {
  data: object;
}

export const createGiftCardRequest = ({ data }: Input): RequestDescriptor => ({
  method: "post",
  url: "/loyalty/gift-card",
  data,
});

export const createGiftCard = (input: Input) => send<CreateGiftCardOutput>(createGiftCardRequest(input));
