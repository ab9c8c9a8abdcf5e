import { mergePatch, path, send, type RequestDescriptor } from "../operation";

interface Input {
  uuid: string;
  data: object;
}

export const addBookingReviewRequest = ({ uuid, data }: Input): RequestDescriptor => ({
  method: "patch",
  url: path`/reviews/${uuid}`,
  headers: mergePatch,
  data,
});

export const addBookingReview = (input: Input) => send<unknown>(addBookingReviewRequest(input));
