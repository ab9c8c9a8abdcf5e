import { moveSearch } from "@/services/search/changeSearch";
import { switchFlagsOff } from "@/services/search/filterFlags";
import { searchParamsReducer, type SearchParamsAction } from "@/services/search/searchParamsReducer";
import { navigateToSearchResults } from "@/services/search/useNavigateToSearchResults";

/** Everything that can be booked at a place, without the filters and the point of an earlier search. */
export function openResults(place: SearchParamsAction): void {
  switchFlagsOff();
  moveSearch("navigation", (params) =>
    searchParamsReducer(searchParamsReducer(params, { type: "clearFilters" }), place),
  );
  navigateToSearchResults();
}
