/** Where the sheet of search results can rest, and where it is. The tab bar follows it, too. */
import { makeMutable } from "react-native-reanimated";

/** The sheet's lower two resting places, as heights above the bottom of the window; the third is the full height. */
export const SHEET_PEEK_SNAP = 106;
export const SHEET_HALF_SNAP = 400;
export const SHEET_HANDLE_HEIGHT = 24;
export const SHEET_LIST_HEADER_HEIGHT = 58;

/** Distance from the top of the window to the sheet; 0 while there is none. */
export const bottomSheetPosition = makeMutable(0);
/** 0 at peek, 1 at half, 2 at full height, fractions between. 1 while there is no sheet: the tab bar is in place. */
export const bottomSheetIndex = makeMutable(1);

export function isFullHeight(index: number): boolean {
  "worklet";
  return Math.round(index) === 2;
}
