import { getSearchClient } from "../clients";
import { send, type RequestDescriptor } from "../operation";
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
  send<ListLumivaleOffersByIdOutput>(listLumivaleOffersByIdRequest(input), getSearchClient);
