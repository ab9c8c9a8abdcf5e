import { useQuery } from "@tanstack/react-query";

import { listAmenitiesAccessIncludedGroups } from "@/api/offers/listAmenitiesAccessIncludedGroups";

import { failsSoon, useGuestKey } from "./hookOptions";

export function useAmenitiesAccessIncludedGroups() {
  return useQuery({
    queryKey: ["amenitiesAccessIncludedGroups", ...useGuestKey()],
    queryFn: listAmenitiesAccessIncludedGroups,
    staleTime: 3_600_000,
    ...failsSoon,
  });
}
