import { useDeferredValue, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { FEATURE_KEYS } from "@/analytics/experiments/featureKeys";
import { useKameleoonFeatureFlag } from "@/analytics/experiments/useKameleoonFeatureFlag";
import { colors, shadows } from "@/design-system/theme/tokens";
import {
  SEARCH_HEADER_CONTENT_HEIGHT,
  SEARCH_HEADER_TOTAL_HEIGHT,
  SHEET_PEEK_SNAP,
} from "@/screens/tabs/searchSheet";
import { useRemoteConfig } from "@/services/market/remoteConfig";
import { useDebugStore } from "@/stores/useDebugStore";
import { useGeolocationStore } from "@/stores/useGeolocationStore";

import { SearchMapList, type SearchMapListHandle } from "./carousel/SearchMapList";
import { useCarouselPages } from "./carousel/useCarouselPages";
import { AIAssistantButton } from "./header/AIAssistantButton";
import { SearchHeader } from "./header/SearchHeader";
import { withHighlightedHotel } from "./highlight/highlight";
import { useHighlightedHotel } from "./highlight/useHighlightedHotel";
import { SearchList } from "./list/SearchList";
import { MapModeButton, ModeFilterButtons } from "./map/ModeButtons";
import { SearchMap } from "./map/SearchMap";
import { useSearchMap } from "./map/useSearchMap";
import { searchArea } from "./request/areaSearch";
import { useFirstSearch } from "./request/useFirstSearch";
import { useHotelSearch } from "./request/useHotelSearch";
import { getSearchOutcome, mergePages } from "./results/searchOutcome";
import { useResultHandling } from "./results/useResultHandling";
import {
  useFreshSelection,
  useHasFailed,
  useHighlightInSight,
  useIsScreenFocused,
  usePushPermission,
  useResultReports,
  useSelectionReset,
} from "./screenHooks";
import { SearchServerError } from "./SearchServerError";

interface SearchMapScreenProps {
  /** Where the route says the guest is. */
  latitude?: number;
  longitude?: number;
  askPushNotificationPermission: boolean;
}

/** Map, list and carousel of the app's one search, under its header. */
export function SearchMapScreen({
  latitude,
  longitude,
  askPushNotificationPermission,
}: SearchMapScreenProps) {
  const { top } = useSafeAreaInsets();
  const devicePosition = useGeolocationStore((state) => state.geolocation);
  const position =
    latitude !== undefined && longitude !== undefined ? { latitude, longitude } : devicePosition;
  const { locale } = useRemoteConfig();
  const isPricesIncludeAllTaxesUs =
    useKameleoonFeatureFlag(FEATURE_KEYS.PRICES_INCLUDE_ALL_TAXES_US, locale === "en_US").value === "on";
  const hasTopFilters = useKameleoonFeatureFlag(FEATURE_KEYS.TOP_FILTER_SEARCH).value === "on";
  const hasAssistant = useKameleoonFeatureFlag(FEATURE_KEYS.AGENT_IA, !hasTopFilters).value === "on";
  const headerHeight = top + (hasTopFilters ? SEARCH_HEADER_TOTAL_HEIGHT : SEARCH_HEADER_CONTENT_HEIGHT);

  const [isMapCharged, setIsMapCharged] = useState(false);
  const isScreenFocused = useIsScreenFocused();
  useFirstSearch(latitude, longitude);
  usePushPermission(askPushNotificationPermission && isMapCharged);

  const { query, search, shownSearch } = useHotelSearch({
    position,
    isMapCharged,
    isPricesIncludeAllTaxesUs,
  });
  const {
    data,
    error,
    isPlaceholderData,
    isFetching,
    isFetchingNextPage,
    hasNextPage,
    fetchNextPage,
    refetch,
  } = query;
  const pages = data?.pages ?? NO_PAGES;
  const results = mergePages(pages);
  const outcome = getSearchOutcome({ data, error, isPlaceholderData });
  const { highlightedHotel, isUnavailable } = useHighlightedHotel(pages, isPricesIncludeAllTaxesUs);
  const hotelList = results && {
    ...results,
    hotels: withHighlightedHotel(results.hotels ?? [], highlightedHotel),
  };

  const view = useSearchMap(position);
  const { viewState, selected, setSelected, searchListRef } = view;
  const carouselRef = useRef<SearchMapListHandle>(null);
  const freshSelection = useFreshSelection(search);
  const carousel = useCarouselPages({
    pages,
    search,
    shownSearch,
    highlightedHotel,
    selected,
    setSelected,
    hasNextPage,
    loadNextPage: async () => (await fetchNextPage({ cancelRefetch: false })).data?.pages ?? NO_PAGES,
  });

  // Nobody sees them yet, so they are drawn after markers and list, in small pieces.
  const hiddenCards = useDeferredValue(carousel.hotels);

  useResultHandling({
    search,
    isSettled: outcome === "answered" && !isFetching,
    pages,
    results,
    view,
    isScreenFocused,
    position,
    getFreshSelection: freshSelection.get,
  });
  useResultReports(pages, results);
  useSelectionReset(view.onResetViewState);
  useHighlightInSight(highlightedHotel?.id, searchListRef);

  const { isSearchServerErrorForced, setSearchServerErrorForced } = useDebugStore();
  const hasFailed = useHasFailed(outcome) || isSearchServerErrorForced;

  return (
    <View style={styles.screen}>
      <SearchMap
        hotels={carousel.hotels}
        selected={selected}
        highlightedHotelId={highlightedHotel?.id}
        isPricesIncludeAllTaxesUs={isPricesIncludeAllTaxesUs}
        search={search}
        boundingBox={outcome === "answered" ? pages[0]?.filtersData?.boundingBox : undefined}
        isFetching={isFetching}
        isScreenFocused={isScreenFocused}
        geolocation={position}
        heightHeaderSearch={headerHeight}
        isMapCharged={isMapCharged}
        setIsMapCharged={setIsMapCharged}
        onClickMarker={(hotelId) => {
          freshSelection.set(hotelId);
          carousel.pinHotel(hotelId);
          carouselRef.current?.scrollToHotel(hotelId);
          view.onClickMarker(hotelId);
        }}
        handleSearchHereClick={searchArea}
        onResetViewState={view.onResetViewState}
      />
      {!hasFailed && (
        <>
          <Animated.View style={[styles.modeButton, view.modeButtonStyle]}>
            <ModeFilterButtons onPressMode={view.toggleViewMode} />
          </Animated.View>
          <Animated.View style={[styles.modeButton, view.mapModeButtonStyle]}>
            <MapModeButton onPress={view.showMapMode} />
          </Animated.View>
        </>
      )}
      {!hasFailed && isMapCharged && (
        <SearchList
          ref={searchListRef}
          hotelList={hotelList}
          isLoading={!hotelList && outcome !== "refused"}
          isFetchingNextPage={isFetchingNextPage}
          fetchNextPage={() => {
            if (hasNextPage && !isFetching) void fetchNextPage();
          }}
          highlightedHotelId={highlightedHotel?.id}
          isHighlightedHotelUnavailable={isUnavailable}
          initialClosed={viewState !== "list"}
          isPricesIncludeAllTaxesUs={isPricesIncludeAllTaxesUs}
          isTopFilterSearchEnabled={hasTopFilters}
          openMapList={() => view.handleOpenMapList(pages[0]?.hotels !== undefined)}
        />
      )}
      <View style={[styles.carousel, selected === undefined && styles.untouchable]}>
        <Animated.View style={view.carouselStyle}>
          <SearchMapList
            ref={carouselRef}
            hotels={selected === undefined ? hiddenCards : carousel.hotels}
            selectedHotelId={selected}
            highlightedHotelId={highlightedHotel?.id}
            isHighlightedHotelUnavailable={isUnavailable}
            displayDistance
            isPricesIncludeAllTaxesUs={isPricesIncludeAllTaxesUs}
            onChange={(hotelId) => {
              if (viewState !== "mapList") return;
              freshSelection.set(hotelId);
              setSelected(hotelId);
            }}
            hasNextPage={carousel.hasNextPage}
            hasPrevPage={carousel.hasPrevPage}
            onRequestNextPage={carousel.turnToNextPage}
            onRequestPrevPage={carousel.turnToPreviousPage}
            pageKey={carousel.pageIndex}
          />
        </Animated.View>
      </View>
      {hasFailed && (
        <SearchServerError
          topInset={headerHeight}
          isRetrying={isFetching}
          onRetry={() => {
            setSearchServerErrorForced(false);
            void refetch();
          }}
        />
      )}
      {hasAssistant && (
        <View style={[styles.assistantLayer, { top: top + SEARCH_HEADER_CONTENT_HEIGHT + 16 }]}>
          <AIAssistantButton style={styles.assistant} />
        </View>
      )}
      <SearchHeader hasTopFilters={hasTopFilters} />
    </View>
  );
}

const NO_PAGES: never[] = [];

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: "hidden", backgroundColor: colors.pureCloud },
  modeButton: { position: "absolute", alignSelf: "center" },
  carousel: {
    position: "absolute",
    zIndex: 5,
    left: 0,
    right: 0,
    bottom: 0,
    paddingBottom: SHEET_PEEK_SNAP + 8,
    pointerEvents: "box-none",
  },
  untouchable: { pointerEvents: "none" },
  // Its own layer, or Android lifts the raised button over the list.
  assistantLayer: { position: "absolute", right: 16, zIndex: 0 },
  assistant: { borderWidth: 0, ...shadows[200] },
});
