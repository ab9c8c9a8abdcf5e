import {
  memo,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type Ref,
} from "react";
import {
  FlatList,
  Platform,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from "react-native";

import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import { testIds } from "@/design-system/testIds";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";
import { useHotelCardValues } from "@/screens/hotel-card/useHotelCardValues";
import { useScoring } from "@/services/scoring/useScoring";
import { useSearchParamStore } from "@/stores/useSearchParamStore";

import { CARD_HEIGHT } from "../map/viewMotion";
import {
  findHotelItem,
  getItemKey,
  getStartIndex,
  toCarouselItems,
  type CarouselItem,
} from "./carouselItems";
import { PageSkeletonCard } from "./PageSkeletonCard";
import { SearchMapListItem } from "./SearchMapListItem";
import { useScrollTracking } from "./useScrollTracking";

export interface SearchMapListHandle {
  /** Jumps to the first hotel: the one that the owner has just put there. */
  scrollToHotel(hotelId: number): void;
}

interface SearchMapListProps {
  ref?: Ref<SearchMapListHandle>;
  /** One page of results, in the order to be shown. */
  hotels: HotelCardDTO[];
  selectedHotelId?: number;
  highlightedHotelId?: number;
  isHighlightedHotelUnavailable: boolean;
  displayDistance: boolean;
  isPricesIncludeAllTaxesUs: boolean;
  /** The guest has come to rest at another hotel. */
  onChange: (hotelId: number) => void;
  hasNextPage: boolean;
  hasPrevPage: boolean;
  /** Tells whether the page could be had. */
  onRequestNextPage: () => Promise<boolean>;
  onRequestPrevPage: () => void;
  /** A new one starts the list anew. */
  pageKey: number;
}

const SETTLE_MS = 300;
/** A longer way is jumped: nobody wants to watch it. */
const LONGEST_ANIMATED_WAY = 5;
const { smallZelmorCard } = testIds.searchMap.mapView.cardList.item;

export const SearchMapList = memo(function SearchMapList(props: SearchMapListProps) {
  const { handleScrollInteraction } = useScrollTracking();
  return <Page key={props.pageKey} {...props} onSwipe={handleScrollInteraction} />;
});

interface PageProps extends SearchMapListProps {
  onSwipe: () => void;
}

function Page({ ref, ...props }: PageProps) {
  const { hotels, highlightedHotelId, hasNextPage, hasPrevPage } = props;
  const itemWidth = 0.9 * useAppWindowWidth();
  const items = toCarouselItems(hotels, { hasPrevPage, hasNextPage });
  const valuesOf = useHotelCardValues(useSearchParamStore((state) => state.searchParams.checkinDate));
  const { listRef, startIndex, ...scrolling } = useCarouselScrolling(items, itemWidth, props, ref);

  return (
    <FlatList
      ref={listRef}
      horizontal
      data={items}
      keyExtractor={getItemKey}
      renderItem={({ item }) => (
        <View style={[styles.item, { width: itemWidth }]}>
          {item.kind === "hotel" ? (
            <HotelItem
              item={item}
              values={valuesOf(item.hotel)}
              displayDistance={props.displayDistance}
              isPricesIncludeAllTaxesUs={props.isPricesIncludeAllTaxesUs}
              isHighlighted={item.hotel.id === highlightedHotelId}
              isHighlightedHotelUnavailable={props.isHighlightedHotelUnavailable}
            />
          ) : (
            <PageSkeletonCard testID={`${smallZelmorCard}-${item.kind}`} />
          )}
        </View>
      )}
      getItemLayout={(_items, index) => ({ length: itemWidth, offset: index * itemWidth, index })}
      initialScrollIndex={startIndex}
      initialNumToRender={2}
      windowSize={3}
      // Phones stop at these offsets, browsers at the start of each item.
      snapToOffsets={items.map((_item, index) => index * itemWidth)}
      pagingEnabled={Platform.OS === "web"}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={32}
      style={styles.list}
      {...scrolling}
    />
  );
}

interface HotelItemProps {
  item: Extract<CarouselItem, { kind: "hotel" }>;
  values: ReturnType<ReturnType<typeof useHotelCardValues>>;
  displayDistance: boolean;
  isPricesIncludeAllTaxesUs: boolean;
  isHighlighted: boolean;
  isHighlightedHotelUnavailable: boolean;
}

function HotelItem({
  item,
  values,
  displayDistance,
  isHighlightedHotelUnavailable,
  ...card
}: HotelItemProps) {
  return (
    <SearchMapListItem
      {...card}
      hotel={item.hotel}
      index={item.index}
      isFavorite={values.isFavorite}
      distance={displayDistance ? values.distance : undefined}
      lastBooking={values.lastBooking}
      isUnavailable={card.isHighlighted && isHighlightedHotelUnavailable}
    />
  );
}

/** The guest's swipes choose hotels and pages; a hotel chosen elsewhere is scrolled to. */
function useCarouselScrolling(
  items: readonly CarouselItem[],
  itemWidth: number,
  props: Omit<PageProps, "ref">,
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

  async function settle(item: CarouselItem) {
    const current = state.current;
    if (Platform.OS === "web") current.isDragging = false;
    const key = getItemKey(item);
    if (key === current.settledKey) return;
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
    } else if (!(await onRequestNextPage()) && current.settledKey === key) {
      // Back to the hotels; the next swipe asks again.
      current.settledKey = undefined;
      scrollToSelected();
    }
  }

  useImperativeHandle(ref, () => ({
    scrollToHotel() {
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
    else scrollToSelected();
  });
  useLayoutEffect(() => {
    if (selectedHotelId !== undefined) follow();
  }, [items, selectedHotelId]);

  useEffect(() => {
    const current = state.current;
    return () => clearTimeout(current.settleTimer);
  }, []);

  function startDrag() {
    if (state.current.isDragging) return;
    state.current.isDragging = true;
    props.onSwipe();
  }

  return {
    listRef,
    startIndex,
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const current = state.current;
      current.index = Math.round(nativeEvent.contentOffset.x / itemWidth);
      if (current.index % 10 === 0) useScoring.getState().markScoringActionAsDone("hasScrolledToList");
      const item = latest.current.items[current.index];
      if (!item || !current.isDragging) return;
      clearTimeout(current.settleTimer);
      current.settleTimer = setTimeout(() => void settle(item), SETTLE_MS);
    },
    onScrollBeginDrag: startDrag,
    onMomentumScrollEnd: () => void (state.current.isDragging = false),
    // Android ends the touch itself when it begins to scroll, without a word.
    onScrollEndDrag: () => void (state.current.isFingerDown = false),
    onTouchStart: () => void (state.current.isFingerDown = true),
    onTouchEnd: () => void (state.current.isFingerDown = false),
    // Browsers tell of no drag; there it ends when the list has settled.
    ...(Platform.OS === "web" && { onTouchMove: startDrag, onWheel: startDrag }),
  };
}

const styles = StyleSheet.create({
  list: { flexGrow: 0, height: CARD_HEIGHT + 16 },
  item: { paddingHorizontal: 10, paddingVertical: 8 },
});
