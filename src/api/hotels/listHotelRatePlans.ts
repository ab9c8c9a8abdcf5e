import { loadWhole, path, type RequestDescriptor } from "../operation";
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

/** A hotel that sells nothing on that day says so by `offerAvailabilities: null`. */
export const listHotelRatePlans = (input: Input) =>
  loadWhole<ListHotelRatePlansOutput>(listHotelRatePlansRequest(input), ["id", "offerAvailabilities"]);
