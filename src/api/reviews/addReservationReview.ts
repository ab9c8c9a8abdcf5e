import { path, send, type RequestDescriptor } from "../operation";

interface Input {
  uuid: string;
  data: {
    guestLastName: string;
    guestFirstName: string;
    guestComment?: string;
    /** 1 to 10; the others 1 to 5. */
    recommendationRating: number;
    checkinRating: number;
    hotelFacilitiesRating: number;
    roomCleanlinessRating: number;
    staffRating: number;
    valueForMoneyRating: number;
  };
}

export const addReservationReviewRequest = ({ uuid, data }: Input): RequestDescriptor => ({
  method: "post",
  url: path`/reviews/${uuid}`,
  data,
});

export const addReservationReview = (input: Input) => send<unknown>(addReservationReviewRequest(input));
