import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type Ref,
} from "react";
import { Platform, type FlatList, type NativeScrollEvent, type NativeSyntheticEvent } from "react-native";

import { useScoring } from "@/hooks";

import { findHotelItem, getItemKey, getStartIndex, type CarouselItem } from "./carouselItems";
import type { PageTurn } from "./useCarouselPages";

export interface SearchMapListHandle {
  /** Jumps to the first hotel: the one that the owner has just put there. */
  scrollToHotel(hotelId: number): void;
}

export interface CarouselScrollingInputs {
  selectedHotelId?: number;
  hasPrevPage: boolean;
  /** The guest has come to rest at another hotel. */
  onChange: (hotelId: number) => void;
  /** Turns to the page if it can be had and the guest still waits for it then. */
  onRequestNextPage: (isAwaited: () => boolean) => Promise<PageTurn>;
  /** Why the next page couldn't be had; its place says so. */
  nextPageError?: unknown;
  onRequestPrevPage: () => void;
  onSwipe: () => void;
}

const SETTLE_MS = 300;
/** A longer way is jumped: nobody wants to watch it. */
const LONGEST_ANIMATED_WAY = 5;

/** The guest's swipes choose hotels and pages; a hotel chosen elsewhere is scrolled to. */
export function useCarouselScrolling(
  items: readonly CarouselItem[],
  itemWidth: number,
  props: CarouselScrollingInputs,
  ref: Ref<SearchMapListHandle> | undefined,
) {
  const { selectedHotelId } = props;
  const listRef = useRef<FlatList<CarouselItem>>(null);
  // Back from the next page, the guest comes to the last hotel of this one.
  const [startIndex] = useState(() => getStartIndex(items, selectedHotelId));
  const latest = useRef({ items, props });
  useLayoutEffect(() => {
    latest.current = { items, props };
  });
  const state = useRef({
    index: startIndex,
    isFingerDown: false,
    isDragging: false,
    isJumping: false,
    settledKey: undefined as string | undefined,
    settleTimer: undefined as ReturnType<typeof setTimeout> | undefined,
  });

  function scrollTo(index: number, animated: boolean) {
    state.current.index = index;
    state.current.isDragging = false;
    listRef.current?.scrollToOffset({ offset: index * itemWidth, animated });
  }

  function scrollToSelected() {
    const index = findHotelItem(latest.current.items, latest.current.props.selectedHotelId);
    if (index < 0 || index === state.current.index) return;
    const isNear = Math.abs(index - state.current.index) <= LONGEST_ANIMATED_WAY;
    state.current.index = index;
    requestAnimationFrame(() => scrollTo(index, isNear));
  }

  /** The guest looks at the place of the next page, which goes when there is none. */
  function isAtEnd(): boolean {
    const { items: shown, props: given } = latest.current;
    const { kind } = shown[state.current.index] ?? { kind: "next" };
    return given.selectedHotelId !== undefined && kind === "next";
  }

  async function settle(item: CarouselItem) {
    const current = state.current;
    if (Platform.OS === "web") current.isDragging = false;
    const key = getItemKey(item);
    // The card of no hotel is on its way out.
    if (key === current.settledKey || latest.current.props.selectedHotelId === undefined) return;
    current.settledKey = key;
    const {
      onChange,
      onRequestNextPage,
      onRequestPrevPage,
      selectedHotelId: selected,
    } = latest.current.props;
    if (item.kind === "prev") onRequestPrevPage();
    else if (item.kind === "hotel") {
      if (item.hotel.id !== selected) onChange(item.hotel.id);
    } else {
      const turn = await onRequestNextPage(isAtEnd);
      if (turn === "turned" || current.settledKey !== key) return;
      // The next swipe asks again.
      current.settledKey = undefined;
      if (turn === "none" && isAtEnd()) scrollToSelected();
    }
  }

  useImperativeHandle(ref, () => ({
    scrollToHotel() {
      // What was swiped to before no longer counts.
      clearTimeout(state.current.settleTimer);
      state.current.settledKey = undefined;
      state.current.isJumping = true;
      scrollTo(latest.current.props.hasPrevPage ? 1 : 0, false);
    },
  }));

  const follow = useEffectEvent(() => {
    const current = state.current;
    if (current.isJumping) {
      current.isJumping = false;
      // A browser has kept the card in view that was there before the new one came first.
      scrollTo(latest.current.props.hasPrevPage ? 1 : 0, false);
    } else if (current.isFingerDown) current.isFingerDown = false;
    // Unless a page without hotels has come, and the guest waits for the one after it.
    else if (current.settledKey !== getItemKey({ kind: "next" }) || !isAtEnd()) scrollToSelected();
  });
  useLayoutEffect(() => {
    if (selectedHotelId !== undefined) follow();
  }, [items, selectedHotelId]);

  const hasNextPageFailed = !!props.nextPageError;
  const leaveFailure = useEffectEvent(() => {
    if (isAtEnd()) void settle({ kind: "next" });
  });
  // The hotels have been loaded anew since, and nothing would say any longer why the page is missing.
  useEffect(() => {
    if (!hasNextPageFailed) leaveFailure();
  }, [hasNextPageFailed]);

  useEffect(() => {
    const current = state.current;
    return () => clearTimeout(current.settleTimer);
  }, []);

  function startDrag() {
    if (state.current.isDragging) return;
    state.current.isDragging = true;
    // A jump that changed nothing is still waiting to be followed: it must not take this swipe back.
    state.current.isJumping = false;
    props.onSwipe();
  }

  return {
    listRef,
    startIndex,
    askForNextPage: () => void settle({ kind: "next" }),
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const current = state.current;
      current.index = Math.round(nativeEvent.contentOffset.x / itemWidth);
      if (current.index % 10 === 0) useScoring.getState().markScoringActionAsDone("hasScrolledToList");
      const item = latest.current.items[current.index];
      if (!item || !current.isDragging) return;
      clearTimeout(current.settleTimer);
      current.settleTimer = setTimeout(() => void settle(item), SETTLE_MS);
    },
    onScrollBeginDrag() {
      state.current.isFingerDown = true;
      startDrag();
    },
    onMomentumScrollEnd: () => void (state.current.isDragging = false),
    onScrollEndDrag: () => void (state.current.isFingerDown = false),
    onTouchStart: () => void (state.current.isFingerDown = true),
    onTouchEnd: () => void (state.current.isFingerDown = false),
    // Android takes the touch away from what is under the finger as soon as the cards, or the hours on one, scroll.
    onTouchCancel: () => void (state.current.isFingerDown = false),
    // Browsers tell of no drag; there it ends when the list has settled.
    ...(Platform.OS === "web" && { onTouchMove: startDrag, onWheel: startDrag }),
  };
}
