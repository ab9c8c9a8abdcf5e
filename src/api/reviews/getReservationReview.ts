import { loadRecord, path, type RequestDescriptor } from "../operation";
import type { ReservationReviewDTO } from "../schemas/bookings";

interface Input {
  uuid: string;
}

export const getReservationReviewRequest = ({ uuid }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/reviews/${uuid}`,
});

export const getReservationReview = (input: Input) =>
  loadRecord<ReservationReviewDTO>(getReservationReviewRequest(input), ["bookingUuid", "hotelId"]);
