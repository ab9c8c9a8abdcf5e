import { load, type RequestDescriptor } from "../operation";
import type { ListAmenitiesAccessIncludedGroupsOutput } from "../schemas/offerLists";

export const listAmenitiesAccessIncludedGroupsRequest = (): RequestDescriptor => ({
  method: "get",
  url: "/offer/amenities-access-included-groups",
});

export const listAmenitiesAccessIncludedGroups = () =>
  load<ListAmenitiesAccessIncludedGroupsOutput>(listAmenitiesAccessIncludedGroupsRequest());
