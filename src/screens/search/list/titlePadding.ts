/** Motion that follows the sheet of results, frame by frame and without a redraw. */
import { Platform } from "react-native";
import { Extrapolation, interpolate, useAnimatedStyle } from "react-native-reanimated";

import { useAppWindowHeight } from "@/design-system/window/AppWindow";

import { bottomSheetPosition, SHEET_HALF_SNAP, SHEET_PEEK_SNAP } from "./sheetPlace";

const PEEK_PADDING = 24;

/** Where the sheet's upper edge stands at its two lower resting places. */
export const getSheetStops = (windowHeight: number) => ({
  peek: windowHeight - SHEET_PEEK_SNAP,
  half: windowHeight - SHEET_HALF_SNAP,
});

/** Keeps the rows out of sight while the sheet only peeks out with its title. */
export function useTitlePadding() {
  const { half, peek } = getSheetStops(useAppWindowHeight());
  return useAnimatedStyle(() => {
    const padding = interpolate(
      bottomSheetPosition.get(),
      [half, peek],
      [0, PEEK_PADDING],
      Extrapolation.CLAMP,
    );
    return Platform.OS === "ios"
      ? { paddingTop: padding / 2, paddingBottom: padding / 2 }
      : { paddingTop: 0, paddingBottom: padding };
  });
}
