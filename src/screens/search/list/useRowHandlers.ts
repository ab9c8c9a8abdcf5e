import { useEffect, useRef } from "react";

import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import { useOpenHotel } from "@/components/hotel-card/useOpenHotel";
import { useScoring } from "@/hooks";
import { useSearchParamStore } from "@/stores/useSearchParamStore";

import type { OnNavigate } from "./SearchListItem";
import { useViewabilityTracking } from "./useViewabilityTracking";

/** Rows and photos that say that the guest looks for something in particular. */
const ROW_OF_SCROLLER = 8;
const SWIPES_OF_SCROLLER = 20;

/** The same functions for the life of the list, so that new results redraw no row by themselves. */
export function useRowHandlers(hotels: readonly HotelCardDTO[]) {
  const openHotel = useOpenHotel();
  const hotelsRef = useRef(hotels);
  useEffect(() => {
    hotelsRef.current = hotels;
  }, [hotels]);
  const swipesRef = useRef(0);

  const onNavigate: OnNavigate = (hotel, clickedElement, timeslot) =>
    openHotel({
      slug: hotel.slug,
      checkinDate: useSearchParamStore.getState().searchParams.checkinDate,
      timeslot,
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

/** Reports the rows that come into sight. */
export function useSeenRows() {
  const { handleViewableItemsChanged } = useViewabilityTracking();
  return (rows: { viewableItems: { item: HotelCardDTO; index: number | null; isViewable: boolean }[] }) => {
    if (rows.viewableItems.some(({ index }) => index === ROW_OF_SCROLLER)) markAsDone("hasScrolledToList");
    handleViewableItemsChanged(rows);
  };
}

const markAsDone = (action: "hasScrolledToPictures" | "hasScrolledToList") =>
  useScoring.getState().markScoringActionAsDone(action);
