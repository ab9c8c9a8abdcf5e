import { send, type RequestDescriptor } from "../operation";
import type { ListHotelsByIdOutput } from "../schemas/search";

interface Input {
  ids: number[];
}

export const listHotelsByIdRequest = ({ ids }: Input): RequestDescriptor => ({
  method: "get",
  url: "/homepage/event-featured-hotels",
  params: { hotelsIds: ids.join(",") },
});

export const listHotelsById = (input: Input) => send<ListHotelsByIdOutput>(listHotelsByIdRequest(input));
