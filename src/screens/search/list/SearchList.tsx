import { useBottomSheetScrollableCreator } from "@gorhom/bottom-sheet";
import { FlashList, type FlashListRef } from "@shopify/flash-list";
import { memo, useImperativeHandle, useRef, type Ref } from "react";
import { Platform, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { FEATURE_KEYS } from "@/analytics/experiments/featureKeys";
import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import type { ListHotelsOutput } from "@/api/schemas/search";
import { useHotelCardValues } from "@/components/hotel-card/useHotelCardValues";
import { NextPageFooter } from "@/components/NextPageFooter";
import { DotLoader } from "@/design-system/display/DotLoader";
import { useSpoken } from "@/design-system/speech/useSpoken";
import { useKameleoonFeatureFlag, useLumivale, useLumivaleSuperFilter } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import { useSearchParamStore } from "@/stores/useSearchParamStore";

import { SEARCH_HEADER_CONTENT_HEIGHT, SEARCH_HEADER_TOTAL_HEIGHT } from "../header/headerHeight";
import { BUTTON_BOTTOM } from "../map/viewMotion";
import type { SearchListHandle } from "../searchHandles";
import { AIAssistantListBanner, TransparentPricesListBanner } from "./listBanners";
import { ResultSheet, useSheetContentHeight } from "./ResultSheet";
import { SearchListHeader } from "./SearchListHeader";
import { SearchListItem } from "./SearchListItem";
import { SearchListNoResult } from "./SearchListNoResult";
import {
  SHEET_HALF_SNAP,
  SHEET_HANDLE_HEIGHT,
  SHEET_LIST_HEADER_HEIGHT,
  SHEET_PEEK_SNAP,
} from "./sheetPlace";
import { useRowHandlers, useSeenRows } from "./useRowHandlers";
import { useSheetMoves } from "./useSheetMoves";

interface SearchListProps {
  ref?: Ref<SearchListHandle>;
  /** All loaded pages as one, those of the search before until this one is answered; absent before the first answer. */
  hotelList?: ListHotelsOutput;
  /** The search has no answer yet. */
  isLoading: boolean;
  isFetchingNextPage: boolean;
  isFetchNextPageError: boolean;
  fetchNextPage: () => void;
  highlightedHotelId?: number;
  isHighlightedHotelUnavailable: boolean;
  initialClosed: boolean;
  isPricesIncludeAllTaxesUs: boolean;
  isTopFilterSearchEnabled: boolean;
  /** The guest has lowered the sheet. */
  openMapList: () => void;
}

const NOT_MAINTAINED = { disabled: true };
/** How much of the list's height may be left below when a further page is asked for. */
const END = 0.5;
const SEEN = { viewAreaCoveragePercentThreshold: 50 };
/** In points, below the edge of the list. */
const DRAGGABLE_REST = 2;

export const SearchList = memo(function SearchList({
  ref,
  hotelList,
  isLoading,
  isFetchingNextPage,
  isFetchNextPageError,
  fetchNextPage,
  highlightedHotelId,
  isHighlightedHotelUnavailable,
  initialClosed,
  isPricesIncludeAllTaxesUs,
  isTopFilterSearchEnabled,
  openMapList,
}: SearchListProps) {
  const listRef = useRef<FlashListRef<HotelCardDTO>>(null);
  const { top } = useSafeAreaInsets();
  const headerHeight = isTopFilterSearchEnabled ? SEARCH_HEADER_TOTAL_HEIGHT : SEARCH_HEADER_CONTENT_HEIGHT;
  const topInset = top + headerHeight - SHEET_HANDLE_HEIGHT - SHEET_LIST_HEADER_HEIGHT + 16;
  const height = useSheetContentHeight(topInset);
  const { sheetProps, ...sheet } = useSheetMoves(initialClosed, topInset, openMapList);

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
  useSpokenOutcome(isLoading, total, hotels.length > 0);
  const rowHandlers = useRowHandlers(hotels);
  const reportSeenRows = useSeenRows();
  const scrollable = useBottomSheetScrollableCreator();

  function fetchAtEnd() {
    const list = listRef.current;
    if (!list || !hotelList?.hotels) return;
    const { height } = list.getWindowSize();
    const below = list.getChildContainerDimensions().height - list.getAbsoluteLastScrollOffset() - height;
    if (below < END * height) fetchNextPage();
  }

  useImperativeHandle(ref, () => ({
    open() {
      sheet.raise();
      listRef.current?.scrollToOffset({ offset: 0, animated: true });
    },
    close: sheet.lower,
    scrollToTop: () => listRef.current?.scrollToOffset({ offset: 0, animated: false }),
    isExpanded: sheet.isExpanded,
  }));

  return (
    <ResultSheet sheetProps={sheetProps} topInset={topInset} isOutdated={isLoading && hotels.length > 0}>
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
                isHighlighted={isHighlighted}
                isUnavailable={isHighlighted && isHighlightedHotelUnavailable}
              />
            </>
          );
        }}
        renderScrollComponent={scrollable}
        showsVerticalScrollIndicator={false}
        // Otherwise it follows its first hotel to that one's place in the next search's results.
        maintainVisibleContentPosition={NOT_MAINTAINED}
        onEndReachedThreshold={END}
        onEndReached={() => {
          if (hotelList?.hotels && !isFetchNextPageError) fetchNextPage();
        }}
        // A further page that failed isn't asked for again by itself. Phones end a drag, browsers a touch.
        onScrollEndDrag={fetchAtEnd}
        onTouchEnd={fetchAtEnd}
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
              topInset={topInset}
              onResetBottomSheet={sheet.lowerForGuest}
            />
          )
        }
        ListFooterComponent={
          hotels.length > 0 ? (
            <View style={[styles.footer, isFetchNextPageError && styles.failedFooter]}>
              <NextPageFooter
                isFetchingNextPage={isFetchingNextPage}
                isFetchNextPageError={isFetchNextPageError}
                onRetry={fetchNextPage}
              />
            </View>
          ) : null
        }
        // The way back to the map ends up below the last hotel, over the footer.
        contentContainerStyle={{
          paddingBottom: BUTTON_BOTTOM,
          // The sheet learns from drags alone how far its list is scrolled, and Android drags none that has less than two
          // pixels to scroll: the sheet would stay up under a short list as if the long one before it were still there.
          minHeight: Platform.OS === "android" ? height + DRAGGABLE_REST : undefined,
        }}
      />
    </ResultSheet>
  );
});

/** Guests who hear a phone stand at what they have pressed, a filter for instance, when the search is answered. */
function useSpokenOutcome(isLoading: boolean, total: number, hasRows: boolean) {
  const { formatMessage } = useIntl();
  const count = total > 0 && formatMessage({ id: "search.hotels.total.label" }, { count: total });
  useSpoken(!isLoading && (hasRows ? count : formatMessage({ id: "search.noResult.title2" })), "polite");
}

const styles = StyleSheet.create({
  firstLoad: {
    height: SHEET_HALF_SNAP - SHEET_PEEK_SNAP - 40,
    alignItems: "center",
    justifyContent: "center",
  },
  footer: { height: 48, alignItems: "center", justifyContent: "center", backgroundColor: "white" },
  // The way to try again stands above that to the map.
  failedFooter: { height: 104, paddingBottom: 56 },
});
