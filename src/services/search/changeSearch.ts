import type { SearchParams } from "@/constants/searchParams";
import { useActionSearchTagStore, type SearchActionTag } from "@/stores/useActionSearchTagStore";
import { useMapPOI } from "@/stores/useMapPOI";
import { useSearchParamStore } from "@/stores/useSearchParamStore";

import { withFlagsTakenOut } from "./filterFlags";
import { searchParamsReducer, type SearchParamsAction } from "./searchParamsReducer";

/** One field with all that depends on it, the filters cleared, or several steps from the old record to the new one. */
type SearchChange = SearchParamsAction | ((params: SearchParams) => SearchParams);

/**
 * The one way to change the app's search. The cause decides whether the guest sees list or map next and is told with the
 * results; it is `undefined` when the app changes the search by itself.
 *
 *     changeSearch("date_change", { type: "updateParams", name: "checkinDate", value: day });
 */
export function changeSearch(cause: SearchActionTag | undefined, change: SearchChange): void {
  // First: whoever hears of the new record may ask why.
  if (cause) useActionSearchTagStore.setState({ action: cause });
  const { searchParams } = useSearchParamStore.getState();
  const changed =
    typeof change === "function" ? change(searchParams) : searchParamsReducer(searchParams, change);
  useSearchParamStore.setState({
    searchParams: withFlagsTakenOut(changed),
    ...(cause === "date_change" && { unaskedDay: undefined }),
  });
}

/** The same for another place, which has nothing to do with the address or station searched around before. */
export function moveSearch(cause: SearchActionTag | undefined, change: SearchChange): void {
  useMapPOI.getState().setPoi();
  changeSearch(cause, change);
}
