import { getSearchClient } from "../clients";
import { loadList, type RequestDescriptor } from "../operation";
import type { ListLumivaleOfferThematicsOutput } from "../schemas/offerLists";

export const listLumivaleOfferThematicsRequest = (): RequestDescriptor => ({
  method: "get",
  url: "/offer/lumivale/list",
});

export const listLumivaleOfferThematics = () =>
  loadList<ListLumivaleOfferThematicsOutput>(listLumivaleOfferThematicsRequest(), getSearchClient);
