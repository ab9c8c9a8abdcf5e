import { useFocusEffect } from "expo-router";
import { useCallback } from "react";

import { useOnReturn } from "@/hooks";
import { useOffersReloadStore } from "@/stores/useOffersReloadStore";

import { useHotelStoreHandle } from "../store/HotelStoreProvider";

type Refetch = (options?: { cancelRefetch: boolean }) => Promise<unknown>;

/** Rooms are sold by the minute. */
const FRESH_MS = 5 * 60_000;

/** Loads the offers anew when one turned out to be gone, here, in the checkout or on a day pass's screen: at once, or when the page is back. */
export function useOffersReload(hotelId: number, refetch: Refetch): void {
  const isRequested = useOffersReloadStore(({ hotelIds }) => hotelIds.includes(hotelId));
  useFocusEffect(
    useCallback(() => {
      if (!isRequested) return;
      useOffersReloadStore.getState().clearOffersReloadRequest(hotelId);
      void refetch();
    }, [isRequested, hotelId, refetch]),
  );
}

/**
 * The page stays open for days: when the guest comes back to it, older offers are loaded anew. Not those of which one is
 * being reserved: nothing changes under that. Stands after `useReservation`, which ends with the page's return.
 */
export function useOffersRenewal(loadedAt: number, refetch: Refetch): void {
  const store = useHotelStoreHandle();
  useOnReturn(() => {
    if (store.getState().reservation || Date.now() - loadedAt < FRESH_MS) return;
    void refetch({ cancelRefetch: false });
  });
}
