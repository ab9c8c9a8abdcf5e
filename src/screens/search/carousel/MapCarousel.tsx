import { useDeferredValue, type ComponentProps } from "react";
import { StyleSheet } from "react-native";
import Animated from "react-native-reanimated";

import { ReachableView } from "@/design-system/modals/ReachableView";

import { SHEET_PEEK_SNAP } from "../list/sheetPlace";
import { SearchMapList } from "./SearchMapList";
import type { useCarouselPages } from "./useCarouselPages";

type ListProps = ComponentProps<typeof SearchMapList>;

interface MapCarouselProps extends Pick<
  ListProps,
  | "ref"
  | "selectedHotelId"
  | "highlightedHotelId"
  | "isHighlightedHotelUnavailable"
  | "isFetchingNextPage"
  | "nextPageError"
  | "onChange"
> {
  carousel: ReturnType<typeof useCarouselPages>;
  /** Brings it in and out of sight. */
  motionStyle: ComponentProps<typeof Animated.View>["style"];
}

/** The carousel in its place over the map, to be seen and touched only while a hotel is selected. */
export function MapCarousel({ carousel, motionStyle, nextPageError, ...list }: MapCarouselProps) {
  const isHidden = list.selectedHotelId === undefined;
  // Nobody sees them yet, so they are drawn after markers and list, in small pieces.
  const hiddenCards = useDeferredValue(carousel.hotels);
  return (
    <ReachableView isReachable={!isHidden} style={[styles.place, isHidden && styles.untouchable]}>
      <Animated.View style={motionStyle}>
        <SearchMapList
          {...list}
          hotels={isHidden ? hiddenCards : carousel.hotels}
          displayDistance
          hasNextPage={carousel.hasNextPage}
          hasPrevPage={carousel.hasPrevPage}
          onRequestNextPage={carousel.turnToNextPage}
          onRequestPrevPage={carousel.turnToPreviousPage}
          // The list says it in its own place, and nothing is to be heard of cards out of sight.
          nextPageError={isHidden ? undefined : nextPageError}
          pageKey={carousel.pageIndex}
        />
      </Animated.View>
    </ReachableView>
  );
}

const styles = StyleSheet.create({
  place: {
    position: "absolute",
    zIndex: 5,
    left: 0,
    right: 0,
    bottom: 0,
    paddingBottom: SHEET_PEEK_SNAP + 8,
    pointerEvents: "box-none",
  },
  untouchable: { pointerEvents: "none" },
});
