import { getSearchClient } from "../clients";
import { load, type RequestDescriptor } from "../operation";
import type { ListDaypassHotelsOutput } from "../schemas/offerLists";

interface Input {
  params: object;
}

export const listDaypassHotelsRequest = ({ params }: Input): RequestDescriptor => ({
  method: "get",
  url: "/search/daypass",
  params,
});

export const listDaypassHotels = (input: Input) =>
  load<ListDaypassHotelsOutput>(listDaypassHotelsRequest(input), getSearchClient);
