import { getSearchClient } from "../clients";
import { load, type RequestDescriptor } from "../operation";
import type { ListLumivaleOfferThematicsOutput } from "../schemas/offerLists";

export const listLumivaleOfferThematicsRequest = (): RequestDescriptor => ({
  method: "get",
  url: "/offer/lumivale/list",
});

export const listLumivaleOfferThematics = () =>
  load<ListLumivaleOfferThematicsOutput>(listLumivaleOfferThematicsRequest(), getSearchClient);
