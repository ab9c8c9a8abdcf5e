import { router } from "expo-router";

import type { HomeFilter } from "@/constants/homeFilters";
import { paramToArray } from "@/constants/searchParams";
import { productAnalytics } from "@/platform/product-analytics";
import { useHomePendingFiltersStore } from "@/stores/useHomePendingFiltersStore";

export type HomeFilterOrigin = "pills" | "thematics" | "trending";

/** The filter waits while the guest says where to search, and holds for that search. */
export function openFilteredSearch(filter: HomeFilter, from: HomeFilterOrigin): void {
  const superFilters = paramToArray(filter.superFilterIds);
  const amenityGroups = paramToArray(filter.amenitiesAccessIncludedGroupIds);
  productAnalytics.track("home__filter_click", {
    filterType: from === "trending" ? "campaign" : superFilters ? "superfilter" : "amenity-group",
    filterId: superFilters?.[0] ?? amenityGroups?.[0],
    filterName: filter.trackingName,
    from,
  });
  useHomePendingFiltersStore.getState().setPendingFilters(filter);
  router.navigate("/search/searchEngine");
}
