import { getSearchClient } from "../clients";
import { load, type RequestDescriptor } from "../operation";
import type { ListLumivaleOffersByIdOutput } from "../schemas/offerLists";

interface Input {
  params: object;
}

export const listLumivaleOffersByIdRequest = ({ params }: Input): RequestDescriptor => ({
  method: "get",
  url: "/lumivale-highlight-offer",
  params,
});

export const listLumivaleOffersById = (input: Input) =>
  load<ListLumivaleOffersByIdOutput>(listLumivaleOffersByIdRequest(input), getSearchClient);
