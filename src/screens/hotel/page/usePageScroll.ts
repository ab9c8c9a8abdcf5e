import { useRef } from "react";
import type Animated from "react-native-reanimated";
import {
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useSharedValue,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { scheduleOnRN } from "react-native-worklets";

import { scrollSmoothly } from "@/design-system/window/scrollSmoothly";

import { useHotelStore } from "../store/HotelStoreProvider";
import { findActiveSection, type Section, type SectionTops } from "../tabs/sections";
import { getSectionTops, type Block, type BlockHeights } from "./pageLayout";

/** The page's scrolling: where it is, where the sections lie, and which of them is the active one. */
export function usePageScroll() {
  const { top: topInset } = useSafeAreaInsets();
  const scrollRef = useAnimatedRef<Animated.ScrollView>();
  const scrollY = useSharedValue(0);
  const scrollEnd = useSharedValue(0);
  const wanted = useSharedValue<Section | null>(null);
  const tops = useSharedValue<SectionTops>({});
  // Laying out a block doesn't draw the page again.
  const heights = useRef<BlockHeights>({});
  const setActiveSection = useHotelStore((state) => state.setActiveSection);

  const onScroll = useAnimatedScrollHandler({
    onBeginDrag: () => wanted.set(null),
    onScroll: ({ contentOffset, contentSize, layoutMeasurement }) => {
      scrollY.set(contentOffset.y);
      scrollEnd.set(contentSize.height - layoutMeasurement.height);
    },
  });
  useAnimatedReaction(
    () =>
      findActiveSection(tops.get(), {
        offset: scrollY.get(),
        end: scrollEnd.get(),
        topInset,
        wanted: wanted.get(),
      }),
    (section, previous) => {
      if (section !== previous) scheduleOnRN(setActiveSection, section);
    },
  );

  return {
    scrollRef,
    scrollY,
    onScroll,
    tops,
    /** A block's height; none once it is gone. */
    measure(block: Block, height: number | undefined) {
      if (heights.current[block] === height) return;
      heights.current[block] = height;
      tops.set(getSectionTops(heights.current));
    },
    scrollTo: (y: number) => scrollSmoothly(scrollRef.current, { y: Math.max(0, y) }),
    /** At the end of the page, where several sections are in view, this one counts. */
    setWanted: (section: Section) => wanted.set(section),
  };
}

export type PageScroll = ReturnType<typeof usePageScroll>;
