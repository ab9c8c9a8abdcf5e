import { getSearchClient } from "../clients";
import { send, type RequestDescriptor } from "../operation";
import type { ListLumivaleOfferThematicsOutput } from "../schemas/offerLists";

export const listLumivaleOfferThematicsRequest = (): RequestDescriptor => ({
  method: "get",
  url: "/offer/lumivale/list",
});

export const listLumivaleOfferThematics = () =>
  send<ListLumivaleOfferThematicsOutput>(listLumivaleOfferThematicsRequest(), getSearchClient);
