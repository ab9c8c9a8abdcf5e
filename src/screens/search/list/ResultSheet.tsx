import BottomSheet, {
  type BottomSheetBackgroundProps,
  type BottomSheetHandleProps,
} from "@gorhom/bottom-sheet";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { OutdatedVeil } from "@/components/OutdatedVeil";
import { colors } from "@/design-system/theme/tokens";
import { useAppWindowHeight } from "@/design-system/window/AppWindow";

import { RaiseButton } from "./RaiseButton";
import { SHEET_HANDLE_HEIGHT, SHEET_LIST_HEADER_HEIGHT } from "./sheetPlace";
import type { useSheetMoves } from "./useSheetMoves";

/** In points: a finger that has gone so far sideways sooner than up or down swipes sideways. */
const SWIPE_START: [number, number] = [-6, 6];

/** Over the first card: the full sheet's title lies under the screen's header. */
const LOADER_TOP = SHEET_LIST_HEADER_HEIGHT + 32;

interface ResultSheetProps {
  sheetProps: ReturnType<typeof useSheetMoves>["sheetProps"];
  /** How far from the window's upper edge it stops. */
  topInset: number;
  /** Its hotels are those of the search before. */
  isOutdated: boolean;
  children: ReactNode;
}

/** Of what the sheet shows at its full height. */
export const useSheetContentHeight = (topInset: number): number =>
  useAppWindowHeight() - topInset - SHEET_HANDLE_HEIGHT;

/** The sheet that the guest draws over the map. */
export function ResultSheet({ sheetProps, topInset, isOutdated, children }: ResultSheetProps) {
  const height = useSheetContentHeight(topInset);
  return (
    <BottomSheet
      {...sheetProps}
      topInset={topInset}
      enableDynamicSizing={false}
      // A swipe through a card's photos or time slots isn't the sheet's.
      activeOffsetY={SWIPE_START}
      failOffsetX={SWIPE_START}
      handleComponent={SheetHandle}
      // As one element it would keep its hotels from screen readers.
      accessible={false}
      // Without these it is a slider named "Bottom Sheet", in every language.
      accessibilityLabel=""
      accessibilityRole="none"
      backgroundComponent={SheetBackground}
      style={styles.sheet}
      containerStyle={styles.container}
    >
      <OutdatedVeil isOutdated={isOutdated} loaderTop={LOADER_TOP} style={{ height }}>
        {children}
      </OutdatedVeil>
    </BottomSheet>
  );
}

/** The kit's own one is a second slider to screen readers. */
const SheetBackground = ({ style }: BottomSheetBackgroundProps) => (
  <View style={[style, styles.background]} />
);

const SheetHandle = ({ animatedIndex }: BottomSheetHandleProps) => (
  <RaiseButton sheetIndex={animatedIndex} style={styles.handle}>
    <View style={styles.bar} />
  </RaiseButton>
);

const styles = StyleSheet.create({
  /** Over the carousel, under the way back to the map. */
  container: { zIndex: 10 },
  sheet: { boxShadow: "0px -4px 16px rgba(0, 0, 0, 0.1)", borderTopLeftRadius: 40, borderTopRightRadius: 40 },
  background: {
    pointerEvents: "none",
    backgroundColor: colors.pureCloud,
    borderTopLeftRadius: 40,
    borderTopRightRadius: 40,
  },
  handle: { height: SHEET_HANDLE_HEIGHT, alignItems: "center", justifyContent: "center" },
  bar: { width: 50, height: 4, borderRadius: 2, backgroundColor: "#D0CCD3" },
});
