import { useEffect, useState } from "react";

import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import { getPriceAsNumber } from "@/i18n/money";
import { appState } from "@/platform/app-state";
import { productAnalytics } from "@/platform/product-analytics";
import { useUserStore } from "@/stores/useUserStore";

const REST_MS = 10_000;

interface SeenRow {
  item: HotelCardDTO;
  isViewable: boolean;
}

/**
 * Tells which hotel cards a guest has seen, in one event for a burst of scrolling: once it has rested for 10 s, or as
 * soon as the guest leaves the app or the list.
 */
export function useViewabilityTracking() {
  const [batch] = useState(createViewBatch);

  useEffect(() => {
    const unsubscribe = appState.subscribe((state) => {
      if (state === "inactive" || state === "background") batch.flush();
    });
    return () => {
      unsubscribe();
      batch.flush();
    };
  }, [batch]);

  return { handleViewableItemsChanged: batch.add };
}

export function createViewBatch() {
  const seen = new Map<number, HotelCardDTO>();
  let timer: ReturnType<typeof setTimeout> | undefined;

  function flush() {
    clearTimeout(timer);
    if (seen.size === 0) return;
    productAnalytics.track("hotel_card_views", toPayload([...seen.values()]));
    seen.clear();
  }

  function add({ viewableItems }: { viewableItems: readonly SeenRow[] }) {
    const knownCount = seen.size;
    for (const { item, isViewable } of viewableItems) {
      if (isViewable && item?.id && !seen.has(item.id)) seen.set(item.id, item);
    }
    if (seen.size === knownCount) return;
    clearTimeout(timer);
    timer = setTimeout(flush, REST_MS);
  }

  return { add, flush };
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
