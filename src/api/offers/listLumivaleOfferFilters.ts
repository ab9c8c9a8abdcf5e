import { getSearchClient } from "../clients";
import { load, type RequestDescriptor } from "../operation";
import type { ListLumivaleOfferFiltersOutput } from "../schemas/offerLists";
import type { SearchRequestDTO } from "../schemas/search";

interface Input {
  params: SearchRequestDTO;
}

export const listLumivaleOfferFiltersRequest = ({ params }: Input): RequestDescriptor => ({
  method: "get",
  url: "/lumivale/thematic-list",
  params,
});

export const listLumivaleOfferFilters = (input: Input) =>
  load<ListLumivaleOfferFiltersOutput>(listLumivaleOfferFiltersRequest(input), getSearchClient);
