import { getSearchClient } from "../clients";
import { load, type RequestDescriptor } from "../operation";
import type { ListOfferThematicsOutput } from "../schemas/offerLists";

export const listOfferThematicsRequest = (): RequestDescriptor => ({
  method: "get",
  url: "/offer/thematic/list",
});

export const listOfferThematics = () =>
  load<ListOfferThematicsOutput>(listOfferThematicsRequest(), getSearchClient);
