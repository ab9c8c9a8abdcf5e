/**
 * Sizes that the tab bar and the map search share, and the two values that follow the sheet of search results frame by
 * frame. They live in a module of their own, so that the search doesn't load the tab layout.
 */
import { makeMutable } from "react-native-reanimated";

/** Height of the tab bar's content; the safe area comes on top. */
export const TAB_BAR_HEIGHT = 50;
export const SEARCH_HEADER_CONTENT_HEIGHT = 70;
export const SEARCH_TOP_FILTERS_HEIGHT = 58;
export const SEARCH_HEADER_TOTAL_HEIGHT = SEARCH_HEADER_CONTENT_HEIGHT + SEARCH_TOP_FILTERS_HEIGHT;
/** The sheet's lower two resting places, as heights above the bottom of the window; the third is the full height. */
export const SHEET_PEEK_SNAP = 106;
export const SHEET_HALF_SNAP = 400;
export const SHEET_HANDLE_HEIGHT = 24;
export const SHEET_LIST_HEADER_HEIGHT = 58;

/** Distance from the top of the window to the sheet; 0 while there is none. */
export const bottomSheetPosition = makeMutable(0);
/** 0 at peek, 1 at half, 2 at full height, fractions between. 1 while there is no sheet: the tab bar is in place. */
export const bottomSheetIndex = makeMutable(1);

export function totalTabBarHeight(bottomInset: number): number {
  return TAB_BAR_HEIGHT + bottomInset + 4;
}
