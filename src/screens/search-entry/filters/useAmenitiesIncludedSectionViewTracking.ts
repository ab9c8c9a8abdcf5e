import { useRef } from "react";
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from "react-native";

import { productAnalytics } from "@/platform/product-analytics";

/** Of the section, in points, from which on the guest has seen it. */
const SEEN = 50;

/** What the event tells. */
interface SectionContent extends Record<string, unknown> {
  group_ids: number[];
  selected_group_ids: number[];
}

/** Tells once that the guest has come to the included amenities, by the layout of list and section and by scrolling. */
export function useAmenitiesIncludedSectionViewTracking(getContent: () => SectionContent) {
  const place = useRef<{ height: number; offset: number; top?: number; isTold: boolean }>({
    height: 0,
    offset: 0,
    isTold: false,
  });

  function follow(change: { height?: number; offset?: number; top?: number }) {
    Object.assign(place.current, change);
    const { height, offset, top, isTold } = place.current;
    if (isTold || top === undefined || height === 0 || offset + height < top + SEEN) return;
    place.current.isTold = true;
    productAnalytics.track("search__amenities_included_section_view", getContent());
  }

  return {
    onScrollViewLayout: ({ nativeEvent }: LayoutChangeEvent) => follow({ height: nativeEvent.layout.height }),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      follow({ offset: nativeEvent.contentOffset.y }),
    onSectionLayout: ({ nativeEvent }: LayoutChangeEvent) => follow({ top: nativeEvent.layout.y }),
  };
}
