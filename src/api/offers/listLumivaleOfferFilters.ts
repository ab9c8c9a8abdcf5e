import { getSearchClient } from "../clients";
import { loadList, type RequestDescriptor } from "../operation";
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
  loadList<ListLumivaleOfferFiltersOutput>(listLumivaleOfferFiltersRequest(input), getSearchClient);
