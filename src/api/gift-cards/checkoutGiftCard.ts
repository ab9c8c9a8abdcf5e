import { path, send, type RequestDescriptor } from "../operation";

interface Input {
  uuid: string;
  data: object;
}

export const checkoutGiftCardRequest = ({ uuid, data }: Input): RequestDescriptor => ({
  method: "post",
  url: path`/loyalty/gift-card/${uuid}/stripe/checkout`,
  data,
});

export const checkoutGiftCard = (input: Input) => send<unknown>(checkoutGiftCardRequest(input));
