import { memo, type Ref } from "react";
import { FlatList, Platform, StyleSheet, View } from "react-native";

import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import { useHotelCardValues } from "@/components/hotel-card/useHotelCardValues";
import { testIds } from "@/design-system/testIds";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";
import { useSearchParamStore } from "@/stores/useSearchParamStore";

import { CARD_HEIGHT } from "../map/viewMotion";
import { getItemKey, toCarouselItems, type CarouselItem } from "./carouselItems";
import { FailedPageCard } from "./FailedPageCard";
import { PageSkeletonCard } from "./PageSkeletonCard";
import { SearchMapListItem } from "./SearchMapListItem";
import {
  useCarouselScrolling,
  type CarouselScrollingInputs,
  type SearchMapListHandle,
} from "./useCarouselScrolling";
import { useScrollTracking } from "./useScrollTracking";

interface SearchMapListProps extends Omit<CarouselScrollingInputs, "onSwipe"> {
  ref?: Ref<SearchMapListHandle>;
  /** One page of results, in the order to be shown. */
  hotels: HotelCardDTO[];
  highlightedHotelId?: number;
  isHighlightedHotelUnavailable: boolean;
  displayDistance: boolean;
  hasNextPage: boolean;
  isFetchingNextPage: boolean;
  /** A new one starts the list anew. */
  pageKey: number;
}

const { smallZelmorCard } = testIds.searchMap.mapView.cardList.item;

export const SearchMapList = memo(function SearchMapList(props: SearchMapListProps) {
  const { handleScrollInteraction } = useScrollTracking();
  return <Page key={props.pageKey} {...props} onSwipe={handleScrollInteraction} />;
});

type PageProps = SearchMapListProps & CarouselScrollingInputs;

function Page(props: PageProps) {
  // Not taken apart above, or the compiler would make new items at each drawing, and the list would go back to its hotel.
  const { ref, hotels, highlightedHotelId, hasNextPage, hasPrevPage } = props;
  const itemWidth = 0.9 * useAppWindowWidth();
  const items = toCarouselItems(hotels, { hasPrevPage, hasNextPage });
  const valuesOf = useHotelCardValues(useSearchParamStore((state) => state.searchParams.checkinDate));
  const { listRef, startIndex, askForNextPage, ...scrolling } = useCarouselScrolling(
    items,
    itemWidth,
    props,
    ref,
  );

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
              isHighlighted={item.hotel.id === highlightedHotelId}
              isHighlightedHotelUnavailable={props.isHighlightedHotelUnavailable}
            />
          ) : item.kind === "next" && props.nextPageError ? (
            <FailedPageCard
              testID={`${smallZelmorCard}-failed`}
              error={props.nextPageError}
              isRetrying={props.isFetchingNextPage}
              onRetry={askForNextPage}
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
      scrollEventThrottle={16}
      style={styles.list}
      {...scrolling}
    />
  );
}

interface HotelItemProps {
  item: Extract<CarouselItem, { kind: "hotel" }>;
  values: ReturnType<ReturnType<typeof useHotelCardValues>>;
  displayDistance: boolean;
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
      price={values.price}
      distance={displayDistance ? values.distance : undefined}
      lastBooking={values.lastBooking}
      isUnavailable={card.isHighlighted && isHighlightedHotelUnavailable}
    />
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0, height: CARD_HEIGHT + 16 },
  item: { paddingHorizontal: 10, paddingVertical: 8 },
});
