import { moveSearch } from "@/services/search/changeSearch";
import { getChosenDay } from "@/services/search/currentSearch";
import { switchFlagsOff } from "@/services/search/filterFlags";
import { searchParamsReducer, type SearchParamsAction } from "@/services/search/searchParamsReducer";
import { navigateToSearchResults } from "@/services/search/useNavigateToSearchResults";
import { useSearchParamStore } from "@/stores/useSearchParamStore";

/**
 * Everything that can be booked at a place, without the filters and the point of an earlier search.
 * @param offeredDay the day that the page offers; one that the guest has chosen stays
 */
export function openResults(place: SearchParamsAction, offeredDay?: string): void {
  const changes: SearchParamsAction[] = [{ type: "clearFilters" }, place];
  if (offeredDay && !getChosenDay()) {
    changes.push({ type: "updateParams", name: "checkinDate", value: offeredDay });
    useSearchParamStore.setState({ unaskedDay: offeredDay });
  }
  switchFlagsOff();
  moveSearch("navigation", (params) =>
    changes.reduce((changed, change) => searchParamsReducer(changed, change), params),
  );
  navigateToSearchResults();
}
