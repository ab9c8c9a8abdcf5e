import { getSearchClient } from "../clients";
import { loadRecord, type RequestDescriptor } from "../operation";
import type { ListLumivaleOffersBySlugOutput } from "../schemas/offerLists";
import type { SearchRequestDTO } from "../schemas/search";

interface Input {
  params: SearchRequestDTO;
}

export const listLumivaleOffersBySlugRequest = ({ params }: Input): RequestDescriptor => ({
  method: "get",
  url: "/lumivale-offer",
  params,
});

export const listLumivaleOffersBySlug = (input: Input, signal?: AbortSignal) =>
  loadRecord<ListLumivaleOffersBySlugOutput>(
    { ...listLumivaleOffersBySlugRequest(input), signal },
    ["offers", "pagination"],
    getSearchClient,
  );
