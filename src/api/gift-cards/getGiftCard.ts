import { path, send, type RequestDescriptor } from "../operation";

interface Input {
  uuid: string;
}

export const getGiftCardRequest = ({ uuid }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/loyalty/gift-card/${uuid}`,
});

export const getGiftCard = (input: Input) => send<unknown>(getGiftCardRequest(input));
