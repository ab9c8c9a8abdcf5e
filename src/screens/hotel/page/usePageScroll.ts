import { useRef } from "react";
import { Platform } from "react-native";
import type Animated from "react-native-reanimated";
import {
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useSharedValue,
  type ScrollEvent,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { scheduleOnRN } from "react-native-worklets";

import { useAppWindowHeight } from "@/design-system/window/AppWindow";
import { scrollSmoothly } from "@/design-system/window/scrollSmoothly";

import { useHotelStore } from "../store/HotelStoreProvider";
import { findActiveSection, type Section, type SectionTops } from "../tabs/sections";
import { getSectionTops, type Block, type BlockHeights } from "./pageLayout";

interface Goal {
  section: Section;
  /** Where the page stands then, for the section's upper edge. */
  getOffset: (top: number) => number;
  /** Where the page is on its way to. */
  target: number;
  onArrival?: () => void;
}

const NOT_KNOWN_YET = -1;
/** Android ends a jump on its way when something above comes or goes, and also when another one takes its place. */
const BREAKS_OFF = Platform.OS === "android";

/**
 * The page's scrolling: where it is, where the sections lie, and which of them is the active one. Phones write a shared value
 * later than the script goes on: what is written here is never read back here.
 */
export function usePageScroll() {
  const { top: topInset } = useSafeAreaInsets();
  const windowHeight = useAppWindowHeight();
  const scrollRef = useAnimatedRef<Animated.ScrollView>();
  const scrollY = useSharedValue(0);
  const scrollEnd = useSharedValue(0);
  const wanted = useSharedValue<Section | null>(null);
  const tops = useSharedValue<SectionTops>({});
  // Laying out a block doesn't draw the page again.
  const heights = useRef<BlockHeights>({});
  const goal = useRef<Goal | null>(null);
  /** The goal's, for those who see the page move. */
  const target = useSharedValue<number | null>(null);
  /** Without a finger. iPhones don't count jumps. */
  const isGliding = useSharedValue(false);
  const setActiveSection = useHotelStore((state) => state.setActiveSection);

  const getTop = (section: Section): number | undefined => getSectionTops(heights.current)[section];

  function headForGoal() {
    const top = goal.current && getTop(goal.current.section);
    if (top === null || top === undefined) return;
    const y = Math.max(0, goal.current!.getOffset(top));
    // At the end of the page nothing moves, so that no scrolling would tell of the arrival.
    const reachable = scrollEnd.get() > 0 ? Math.min(y, scrollEnd.get()) : y;
    const isThere = Math.abs(scrollY.get() - reachable) < 1;
    const { onArrival } = goal.current!;
    goal.current = isThere ? null : { ...goal.current!, target: y };
    target.set(isThere ? null : y);
    scrollSmoothly(scrollRef.current, { y });
    if (isThere) onArrival?.();
  }

  /** A jump that takes another one's place has begun by the next frame, but the script may hear of the end before. */
  const goOn = () =>
    requestAnimationFrame(() => {
      if (!isGliding.get()) headForGoal();
    });

  /** It may be on its way to another place by then. */
  function forgetGoal(reached: number, hasArrived: boolean) {
    if (goal.current?.target !== reached) return;
    const { onArrival } = goal.current;
    goal.current = null;
    if (hasArrived) onArrival?.();
  }

  function endWay(hasArrived: boolean) {
    "worklet";
    const reached = target.get();
    if (reached === null) return;
    target.set(null);
    scheduleOnRN(forgetGoal, reached, hasArrived);
  }

  function follow({ contentOffset: { y }, contentSize, layoutMeasurement }: ScrollEvent) {
    "worklet";
    const end = Math.max(0, contentSize.height - layoutMeasurement.height);
    scrollY.set(y);
    scrollEnd.set(end);
    const aim = target.get();
    if (aim !== null && Math.abs(y - Math.min(aim, end)) < 1) endWay(true);
  }

  const onScroll = useAnimatedScrollHandler({
    onBeginDrag: () => {
      wanted.set(null);
      isGliding.set(false);
      endWay(false);
    },
    onScroll: follow,
    onMomentumBegin: () => {
      isGliding.set(true);
    },
    onMomentumEnd: (event) => {
      isGliding.set(false);
      follow(event);
      if (BREAKS_OFF && target.get() !== null) scheduleOnRN(goOn);
    },
  });
  useAnimatedReaction(
    () =>
      findActiveSection(tops.get(), {
        offset: scrollY.get(),
        end: scrollEnd.get(),
        height: windowHeight,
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
    /** For styles; scripts ask `getTop`. */
    tops,
    getTop,
    /** A block's height; none once it is gone. */
    measure(block: Block, height: number | undefined) {
      if (heights.current[block] === height) return;
      heights.current[block] = height;
      tops.set(getSectionTops(heights.current));
      headForGoal();
    },
    /**
     * Leads to a section, also to one that is still to be drawn or that moves meanwhile, unless the guest scrolls. At
     * the end of the page, where several sections are in view, this one counts as the active one.
     */
    goToSection(section: Section, getOffset: Goal["getOffset"], onArrival?: () => void) {
      wanted.set(section);
      goal.current = { section, getOffset, target: NOT_KNOWN_YET, onArrival };
      target.set(NOT_KNOWN_YET);
      headForGoal();
    },
    /** For a touch, which stops the page also without a drag: nothing sends it on afterwards. */
    letGo() {
      goal.current = null;
      target.set(null);
    },
  };
}

export type PageScroll = ReturnType<typeof usePageScroll>;
