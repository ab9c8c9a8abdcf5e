import type { SearchParams } from "@/constants/searchParams";
import { navigateToSearchResults } from "@/services/search/useNavigateToSearchResults";
import { useActionSearchTagStore, type SearchActionTag } from "@/stores/useActionSearchTagStore";
import { useSearchParamStore } from "@/stores/useSearchParamStore";

/** The screen starts to move before the results below it are busy with a new search. */
const HEAD_START_MS = 50;

/** After a choice on a screen of the search's own: `searchParams` is complete, since the screen may be gone when it is written. */
export function returnToResults(
  action: SearchActionTag,
  searchParams: SearchParams,
  beforeSearch?: () => void,
): void {
  navigateToSearchResults({ controlNavigation: "backOrReplace" });
  setTimeout(() => {
    beforeSearch?.();
    useActionSearchTagStore.getState().setAction(action);
    useSearchParamStore.getState().setSearchParams(searchParams);
  }, HEAD_START_MS);
}
