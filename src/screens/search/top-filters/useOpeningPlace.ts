import {
  useBottomSheetInternal,
  useScrollEventsHandlersDefault,
  type ScrollEventsHandlersHookType,
} from "@gorhom/bottom-sheet";
import { useSharedValue } from "react-native-reanimated";

/**
 * For a list that is scrolled to its place while its sheet rises: on phones the sheet would set it back to its start. From the
 * first drag on, the two move together as ever.
 */
export const useOpeningPlace: ScrollEventsHandlersHookType = (ref, offset) => {
  const sheet = useScrollEventsHandlersDefault(ref, offset);
  const { animatedScrollableState } = useBottomSheetInternal();
  const isDragged = useSharedValue(false);

  function keep(y: number) {
    "worklet";
    offset.set(y);
    animatedScrollableState.set((state) => ({ ...state, contentOffsetY: y }));
  }

  return {
    ...sheet,
    handleOnBeginDrag: (event, context) => {
      "worklet";
      isDragged.set(true);
      sheet.handleOnBeginDrag?.(event, context);
    },
    handleOnScroll: (event, context) => {
      "worklet";
      if (isDragged.get()) sheet.handleOnScroll?.(event, context);
      else keep(event.contentOffset.y);
    },
    handleOnMomentumEnd: (event, context) => {
      "worklet";
      if (isDragged.get()) sheet.handleOnMomentumEnd?.(event, context);
      else keep(event.contentOffset.y);
    },
  };
};
