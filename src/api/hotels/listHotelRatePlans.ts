import { load, path, type RequestDescriptor } from "../operation";
import type { ListHotelRatePlansOutput } from "../schemas/hotelPage";

interface Input {
  id: number;
  /** `checkinDate` is "yyyy-MM-dd". */
  params: { checkinDate?: string };
}

export const listHotelRatePlansRequest = ({ id, params }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/hotel/${id}/rate-plans`,
  params: { ...params, timestamp: String(Date.now()), features: ["offersMerged"] },
});

export const listHotelRatePlans = (input: Input) =>
  load<ListHotelRatePlansOutput>(listHotelRatePlansRequest(input));
