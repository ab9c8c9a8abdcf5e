import BottomSheet, { useBottomSheetScrollableCreator } from "@gorhom/bottom-sheet";
import { FlashList, type FlashListRef } from "@shopify/flash-list";
import { memo, useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref } from "react";
import { StyleSheet, View } from "react-native";
import { useAnimatedReaction, useSharedValue } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { FEATURE_KEYS } from "@/analytics/experiments/featureKeys";
import { useKameleoonFeatureFlag } from "@/analytics/experiments/useKameleoonFeatureFlag";
import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import type { ListHotelsOutput } from "@/api/schemas/search";
import { DotLoader } from "@/design-system/display/DotLoader";
import { colors } from "@/design-system/theme/tokens";
import { useAppWindowHeight } from "@/design-system/window/AppWindow";
import { useHotelCardValues } from "@/screens/hotel-card/useHotelCardValues";
import { useOpenHotel } from "@/screens/hotel-card/useOpenHotel";
import {
  bottomSheetIndex,
  bottomSheetPosition,
  SEARCH_HEADER_CONTENT_HEIGHT,
  SEARCH_HEADER_TOTAL_HEIGHT,
  SHEET_HALF_SNAP,
  SHEET_HANDLE_HEIGHT,
  SHEET_LIST_HEADER_HEIGHT,
  SHEET_PEEK_SNAP,
  totalTabBarHeight,
} from "@/screens/tabs/searchSheet";
import { useLumivale } from "@/services/lumivale/useLumivale";
import { useScoring } from "@/services/scoring/useScoring";
import { useLumivaleSuperFilter } from "@/stores/useLumivaleStore";
import { useSearchParamStore } from "@/stores/useSearchParamStore";

import type { SearchListHandle } from "../searchHandles";
import { AIAssistantListBanner, TransparentPricesListBanner } from "./listBanners";
import { SearchListHeader } from "./SearchListHeader";
import { SearchListItem, type OnNavigate } from "./SearchListItem";
import { SearchListNoResult } from "./SearchListNoResult";
import { useViewabilityTracking } from "./useViewabilityTracking";

interface SearchListProps {
  ref?: Ref<SearchListHandle>;
  /** All loaded pages as one; absent before the first answer. */
  hotelList?: ListHotelsOutput;
  isLoading: boolean;
  isFetchingNextPage: boolean;
  fetchNextPage: () => void;
  highlightedHotelId?: number;
  isHighlightedHotelUnavailable: boolean;
  initialClosed: boolean;
  isPricesIncludeAllTaxesUs: boolean;
  isTopFilterSearchEnabled: boolean;
  /** The guest has lowered the sheet. */
  openMapList: () => void;
}

const SNAP_POINTS = [SHEET_PEEK_SNAP, SHEET_HALF_SNAP, "100%"];
const PEEK = 0;
const HALF = 1;
const FULL = 2;

/** In points: a finger that has gone so far sideways sooner than up or down swipes sideways. */
const SWIPE_START: [number, number] = [-6, 6];

const SEEN = { viewAreaCoveragePercentThreshold: 50 };
/** Rows and photos that say that the guest looks for something in particular. */
const ROW_OF_SCROLLER = 8;
const SWIPES_OF_SCROLLER = 20;

export const SearchList = memo(function SearchList({
  ref,
  hotelList,
  isLoading,
  isFetchingNextPage,
  fetchNextPage,
  highlightedHotelId,
  isHighlightedHotelUnavailable,
  initialClosed,
  isPricesIncludeAllTaxesUs,
  isTopFilterSearchEnabled,
  openMapList,
}: SearchListProps) {
  const sheetRef = useRef<BottomSheet>(null);
  const listRef = useRef<FlashListRef<HotelCardDTO>>(null);
  const { top, bottom } = useSafeAreaInsets();
  const height = useAppWindowHeight();
  const headerHeight = isTopFilterSearchEnabled ? SEARCH_HEADER_TOTAL_HEIGHT : SEARCH_HEADER_CONTENT_HEIGHT;
  const topInset = top + headerHeight - SHEET_HANDLE_HEIGHT - SHEET_LIST_HEADER_HEIGHT + 16;
  const [startIndex] = useState(initialClosed ? PEEK : HALF);
  /** Where the app sends the sheet, until it comes to rest. */
  const askedIndexRef = useRef<number | undefined>(startIndex);
  const hasRestedRef = useRef(false);
  const sheetPlace = useSheetPlace(
    height - (startIndex === PEEK ? SHEET_PEEK_SNAP : SHEET_HALF_SNAP),
    startIndex,
  );

  const checkinDate = useSearchParamStore((state) => state.searchParams.checkinDate);
  const valuesOf = useHotelCardValues(checkinDate);
  const { isLumivaleFilterEnabled } = useLumivaleSuperFilter();
  const { isLumivaleAvailableOnRemoteConfig, hasLumivaleInSearchResults } = useLumivale();
  const showLumivaleBanner =
    isLumivaleFilterEnabled && isLumivaleAvailableOnRemoteConfig && hasLumivaleInSearchResults;
  const hasAssistant = useKameleoonFeatureFlag(FEATURE_KEYS.AGENT_IA).value === "on";
  const banner = isPricesIncludeAllTaxesUs ? "first-prices" : hasAssistant ? "first" : "hotel";

  const hotels = hotelList?.hotels ?? [];
  const total = hotelList?.pagination?.total ?? 0;
  const rowHandlers = useRowHandlers(hotels);
  const reportSeenRows = useSeenRows();
  const scrollable = useBottomSheetScrollableCreator();

  function moveTo(index: number) {
    askedIndexRef.current = index;
    sheetPlace.follow();
    sheetRef.current?.snapToIndex(index);
  }

  function reportRest(index: number) {
    const askedIndex = askedIndexRef.current;
    const isFirst = !hasRestedRef.current;
    hasRestedRef.current = true;
    sheetPlace.follow();
    // Before it had a place, the sheet could go nowhere else.
    if (isFirst && askedIndex !== startIndex && askedIndex !== index) return moveTo(askedIndex!);
    if (index === PEEK && askedIndex !== PEEK) openMapList();
    askedIndexRef.current = undefined;
  }

  useImperativeHandle(ref, () => ({
    open() {
      moveTo(HALF);
      listRef.current?.scrollToOffset({ offset: 0, animated: true });
    },
    close: () => moveTo(PEEK),
    scrollToTop: () => listRef.current?.scrollToOffset({ offset: 0, animated: false }),
    isExpanded: () => Math.round(bottomSheetIndex.get()) === FULL,
  }));

  return (
    <BottomSheet
      ref={sheetRef}
      index={startIndex}
      snapPoints={SNAP_POINTS}
      topInset={topInset}
      enableDynamicSizing={false}
      // A swipe through a card's photos or time slots isn't the sheet's.
      activeOffsetY={SWIPE_START}
      failOffsetX={SWIPE_START}
      animatedPosition={sheetPlace.position}
      animatedIndex={sheetPlace.index}
      onChange={reportRest}
      handleComponent={SheetHandle}
      // As one element it would keep its hotels from screen readers.
      accessible={false}
      backgroundStyle={styles.background}
      style={styles.sheet}
      containerStyle={styles.container}
    >
      <View style={{ height: height - topInset - SHEET_HANDLE_HEIGHT }}>
        <FlashList
          ref={listRef}
          data={hotels}
          keyExtractor={(hotel) => `hotel-list-${hotel.id}`}
          getItemType={(_hotel, index) => (index === 0 ? banner : "hotel")}
          renderItem={({ item, index }) => {
            const isHighlighted = item.id === highlightedHotelId;
            return (
              <>
                {index === 0 && banner === "first-prices" && <TransparentPricesListBanner />}
                {index === 0 && banner === "first" && <AIAssistantListBanner />}
                <SearchListItem
                  {...valuesOf(item)}
                  {...rowHandlers}
                  item={item}
                  checkinDate={checkinDate}
                  showLumivaleBanner={index === 0 && showLumivaleBanner}
                  isPricesIncludeAllTaxesUs={isPricesIncludeAllTaxesUs}
                  isHighlighted={isHighlighted}
                  isUnavailable={isHighlighted && isHighlightedHotelUnavailable}
                />
              </>
            );
          }}
          renderScrollComponent={scrollable}
          showsVerticalScrollIndicator={false}
          onEndReachedThreshold={0.5}
          onEndReached={() => {
            if (hotelList?.hotels) fetchNextPage();
          }}
          viewabilityConfig={SEEN}
          onViewableItemsChanged={reportSeenRows}
          ListHeaderComponent={
            total > 0 ? <SearchListHeader total={total} hasRows={hotels.length > 0} /> : null
          }
          ListEmptyComponent={
            isLoading ? (
              <View style={styles.firstLoad}>
                <DotLoader />
              </View>
            ) : (
              <SearchListNoResult
                nearestSearchPage={hotelList?.nearestSearchPage}
                isLumivaleFilterEnabled={isLumivaleFilterEnabled}
                topInset={topInset}
                onResetBottomSheet={() => sheetRef.current?.snapToIndex(PEEK)}
              />
            )
          }
          ListFooterComponent={
            hotels.length > 0 ? (
              <View style={styles.footer}>{isFetchingNextPage && <DotLoader />}</View>
            ) : null
          }
          contentContainerStyle={{ paddingBottom: totalTabBarHeight(bottom) }}
        />
      </View>
    </BottomSheet>
  );
});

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

/** The same functions for the life of the list, so that new results redraw no row by themselves. */
function useRowHandlers(hotels: readonly HotelCardDTO[]) {
  const openHotel = useOpenHotel();
  const hotelsRef = useRef(hotels);
  useEffect(() => {
    hotelsRef.current = hotels;
  }, [hotels]);
  const swipesRef = useRef(0);

  const onNavigate: OnNavigate = (hotel, clickedElement, timeslotIndex) =>
    openHotel({
      slug: hotel.slug,
      checkinDate: useSearchParamStore.getState().searchParams.checkinDate,
      timeslotIndex,
      source: "SEARCH",
      click: {
        variant: "list_card",
        hotel,
        index: hotelsRef.current.findIndex(({ id }) => id === hotel.id),
        clickedElement,
      },
    });

  function setCountImageScroll(count: (current: number) => number) {
    swipesRef.current = count(swipesRef.current);
    if (swipesRef.current === SWIPES_OF_SCROLLER) markAsDone("hasScrolledToPictures");
  }

  return { onNavigate, setCountImageScroll };
}

function useSeenRows() {
  const { handleViewableItemsChanged } = useViewabilityTracking();
  return (rows: { viewableItems: { item: HotelCardDTO; index: number | null; isViewable: boolean }[] }) => {
    if (rows.viewableItems.some(({ index }) => index === ROW_OF_SCROLLER)) markAsDone("hasScrolledToList");
    handleViewableItemsChanged(rows);
  };
}

const markAsDone = (action: "hasScrolledToPictures" | "hasScrolledToList") =>
  useScoring.getState().markScoringActionAsDone(action);

function SheetHandle() {
  return (
    <View style={styles.handle}>
      <View style={styles.bar} />
    </View>
  );
}

const styles = StyleSheet.create({
  /** Over the carousel, under the way back to the map. */
  container: { zIndex: 10 },
  sheet: { boxShadow: "0px -4px 16px rgba(0, 0, 0, 0.1)", borderTopLeftRadius: 40, borderTopRightRadius: 40 },
  background: { backgroundColor: colors.pureCloud, borderTopLeftRadius: 40, borderTopRightRadius: 40 },
  handle: { height: SHEET_HANDLE_HEIGHT, alignItems: "center", justifyContent: "center" },
  bar: { width: 50, height: 4, borderRadius: 2, backgroundColor: "#D0CCD3" },
  firstLoad: {
    height: SHEET_HALF_SNAP - SHEET_PEEK_SNAP - 40,
    alignItems: "center",
    justifyContent: "center",
  },
  footer: { height: 48, alignItems: "center", justifyContent: "center", backgroundColor: "white" },
});
