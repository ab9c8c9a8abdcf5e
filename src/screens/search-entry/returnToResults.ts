import type { SearchParams } from "@/constants/searchParams";
import { changeSearch } from "@/services/search/changeSearch";
import { navigateToSearchResults } from "@/services/search/useNavigateToSearchResults";
import type { SearchActionTag } from "@/stores/useActionSearchTagStore";

/** The screen starts to move before the results below it are busy with a new search. */
const HEAD_START_MS = 50;

/** After a choice on one of the search's own screens. `next` is worked out before: the screen is gone when it is written. */
export function returnToResults(cause: SearchActionTag, next: SearchParams, beforeSearch?: () => void): void {
  navigateToSearchResults({ controlNavigation: "backOrReplace" });
  setTimeout(() => {
    beforeSearch?.();
    changeSearch(cause, () => next);
  }, HEAD_START_MS);
}
