import { getSearchClient } from "../clients";
import { send, type RequestDescriptor } from "../operation";
import type { ListOfferThematicsOutput } from "../schemas/offerLists";

export const listOfferThematicsRequest = (): RequestDescriptor => ({
  method: "get",
  url: "/offer/thematic/list",
});

export const listOfferThematics = () =>
  send<ListOfferThematicsOutput>(listOfferThematicsRequest(), getSearchClient);
