import { useQuery } from "@tanstack/react-query";

import { listAmenitiesAccessIncludedGroups } from "@/api/offers/listAmenitiesAccessIncludedGroups";

import { KEY_LANGUAGE } from "./hookOptions";

export function useAmenitiesAccessIncludedGroups() {
  return useQuery({
    queryKey: ["amenitiesAccessIncludedGroups", KEY_LANGUAGE],
    queryFn: listAmenitiesAccessIncludedGroups,
    staleTime: 3_600_000,
  });
}
