import { useRef } from "react";

import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import { getPriceAsNumber } from "@/i18n/money";
import { productAnalytics } from "@/platform/product-analytics";
import { useUserStore } from "@/stores/useUserStore";

import { useAfterBurst } from "../useAfterBurst";

interface SeenRow {
  item: HotelCardDTO;
  isViewable: boolean;
}

/** Tells which hotel cards a guest has seen, in one event for a burst of scrolling. */
export function useViewabilityTracking() {
  const seen = useRef(new Map<number, HotelCardDTO>());
  const prolongBurst = useAfterBurst(() => {
    productAnalytics.track("hotel_card_views", toPayload([...seen.current.values()]));
    seen.current.clear();
  });

  function handleViewableItemsChanged({ viewableItems }: { viewableItems: readonly SeenRow[] }) {
    const knownCount = seen.current.size;
    for (const { item, isViewable } of viewableItems) {
      if (isViewable && item?.id && !seen.current.has(item.id)) seen.current.set(item.id, item);
    }
    if (seen.current.size > knownCount) prolongBurst();
  }

  return { handleViewableItemsChanged };
}

function toPayload(hotels: HotelCardDTO[]) {
  const { currency } = useUserStore.getState();
  return {
    hotel_ids: hotels.map((hotel) => hotel.id),
    hotels: hotels.map((hotel) => ({
      id: hotel.id,
      price: getPriceAsNumber(hotel.pricingInformation?.minimumOfferPrice),
      currency,
      hotel_score: hotel.review?.globalAverageRating,
      hotel_ratings_count: hotel.review?.count,
      timeslots: hotel.offerAvailabilities?.timeslots,
      position: hotel.position,
      variant: "list_card",
    })),
    view_count: hotels.length,
    commercial_type: "zelmor",
    variants_count: { list_card: hotels.length },
  };
}
