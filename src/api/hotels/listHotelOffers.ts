import { load, path, type RequestDescriptor } from "../operation";
import type { ListHotelOffersOutput } from "../schemas/hotelPage";

interface Input {
  id: number;
  params: { checkinDate?: string };
}

export const listHotelOffersRequest = ({ id, params }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/hotel/${id}/offers`,
  params: { ...params, timestamp: String(Date.now()) },
});

export const listHotelOffers = (input: Input) => load<ListHotelOffersOutput>(listHotelOffersRequest(input));
