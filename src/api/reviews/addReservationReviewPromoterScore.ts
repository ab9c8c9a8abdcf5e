import { path, send, type RequestDescriptor } from "../operation";

interface Input {
  uuid: string;
  /** 1 to 10 */
  data: { score: number };
}

export const addReservationReviewPromoterScoreRequest = ({ uuid, data }: Input): RequestDescriptor => ({
  method: "post",
  url: path`/reviews/${uuid}/promoter-score`,
  data,
});

export const addReservationReviewPromoterScore = (input: Input) =>
  send<unknown>(addReservationReviewPromoterScoreRequest(input));
