import { loadList, type RequestDescriptor } from "../operation";
import type { ListHotelsByIdOutput } from "../schemas/search";
import { soundAnswer } from "../soundAnswer";

interface Input {
  ids: number[];
}

export const listHotelsByIdRequest = ({ ids }: Input): RequestDescriptor => ({
  method: "get",
  url: "/homepage/event-featured-hotels",
  params: { hotelsIds: ids.join(",") },
});

export const listHotelsById = async (input: Input) =>
  soundAnswer(await loadList(listHotelsByIdRequest(input)), "hotels") as ListHotelsByIdOutput;
