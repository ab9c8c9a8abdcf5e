import { loadList, type RequestDescriptor } from "../operation";
import type { ListAmenitiesAccessIncludedGroupsOutput } from "../schemas/offerLists";

export const listAmenitiesAccessIncludedGroupsRequest = (): RequestDescriptor => ({
  method: "get",
  url: "/offer/amenities-access-included-groups",
});

export const listAmenitiesAccessIncludedGroups = () =>
  loadList<ListAmenitiesAccessIncludedGroupsOutput>(listAmenitiesAccessIncludedGroupsRequest());
