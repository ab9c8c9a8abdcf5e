import type BottomSheet from "@gorhom/bottom-sheet";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useAnimatedReaction, useSharedValue } from "react-native-reanimated";

import { useScreenReader } from "@/design-system/speech/useScreenReader";
import { useAppWindowHeight } from "@/design-system/window/AppWindow";

import {
  bottomSheetIndex,
  bottomSheetPosition,
  isFullHeight,
  SHEET_HALF_SNAP,
  SHEET_PEEK_SNAP,
} from "./sheetPlace";

const SNAP_POINTS = [SHEET_PEEK_SNAP, SHEET_HALF_SNAP, "100%"];
const PEEK = 0;
const HALF = 1;
const FULL = 2;

/** Moves the sheet of results, and tells the guest's moves from those of the app. */
export function useSheetMoves(initialClosed: boolean, topInset: number, onLowered: () => void) {
  const sheetRef = useRef<BottomSheet>(null);
  const height = useAppWindowHeight();
  // Below its full height the sheet sets its list back whenever a screen reader scrolls on to the next hotels.
  const raisedIndex = useScreenReader() ? FULL : HALF;
  const [startIndex] = useState(initialClosed ? PEEK : raisedIndex);
  /** Where the app sends the sheet, until it comes to rest. */
  const askedIndexRef = useRef<number | undefined>(startIndex);
  const hasRestedRef = useRef(false);
  const startPositions = [height - SHEET_PEEK_SNAP, height - SHEET_HALF_SNAP, topInset];
  const place = useSheetPlace(startPositions[startIndex]!, startIndex);

  function moveTo(index: number) {
    askedIndexRef.current = index;
    place.follow();
    sheetRef.current?.snapToIndex(index);
  }

  function reportRest(index: number) {
    const askedIndex = askedIndexRef.current;
    const isFirst = !hasRestedRef.current;
    hasRestedRef.current = true;
    place.follow();
    // Before it had a place, the sheet could go nowhere else.
    if (isFirst && askedIndex !== startIndex && askedIndex !== index) return moveTo(askedIndex!);
    if (index === PEEK && askedIndex !== PEEK) onLowered();
    askedIndexRef.current = undefined;
  }

  return {
    raise: () => moveTo(raisedIndex),
    lower: () => moveTo(PEEK),
    /** `onLowered` runs as if the guest had done it. */
    lowerForGuest: () => sheetRef.current?.snapToIndex(PEEK),
    isExpanded: () => isFullHeight(bottomSheetIndex.get()),
    sheetProps: {
      ref: sheetRef,
      index: startIndex,
      snapPoints: SNAP_POINTS,
      animatedPosition: place.position,
      animatedIndex: place.index,
      onChange: reportRest,
    },
  };
}

/**
 * The rest of the screen follows the sheet. While the sheet first rises to its start, the rest stands as it will then, or the
 * tab bar would rise with it; without a sheet, it doesn't keep to the last place.
 */
function useSheetPlace(startPosition: number, startIndex: number) {
  const position = useSharedValue(startPosition);
  const index = useSharedValue(startIndex);
  const isFollowed = useSharedValue(false);
  useAnimatedReaction(
    () => isFollowed.get() && { position: position.get(), index: index.get() },
    (place) => {
      if (!place) return;
      bottomSheetPosition.set(place.position);
      bottomSheetIndex.set(place.index);
    },
  );

  const start = useEffectEvent(() => {
    bottomSheetPosition.set(startPosition);
    bottomSheetIndex.set(startIndex);
  });
  useEffect(() => {
    start();
    return () => {
      bottomSheetPosition.set(0);
      bottomSheetIndex.set(1);
    };
  }, []);

  return { position, index, follow: () => isFollowed.set(true) };
}
