import { load, path, type RequestDescriptor } from "../operation";
import type { ListHotelReviewsOutput } from "../schemas/hotelPage";

interface Input {
  id: number;
  params: { page?: number };
}

export const listHotelReviewsRequest = ({ id, params }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/reviews/hotels/${id}`,
  params,
});

export const listHotelReviews = (input: Input) =>
  load<ListHotelReviewsOutput>(listHotelReviewsRequest(input));
