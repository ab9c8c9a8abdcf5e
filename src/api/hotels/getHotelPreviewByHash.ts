import { path, send, type RequestDescriptor } from "../operation";

interface Input {
  hash: string;
  params?: object;
}

export const getHotelPreviewByHashRequest = ({ hash, params }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/hotels/${hash}/preview`,
  params,
});

export const getHotelPreviewByHash = (input: Input) => send<unknown>(getHotelPreviewByHashRequest(input));
