import { useFocusEffect } from "expo-router";
import { useCallback } from "react";

import { useOffersReloadStore } from "@/stores/useOffersReloadStore";

/** Loads the offers anew when one turned out to be gone, here, in the checkout or on a day pass's screen: at once, or when the page is back. */
export function useOffersReload(refetch: () => Promise<unknown>): void {
  const isRequested = useOffersReloadStore((state) => state.shouldReloadOffers);
  useFocusEffect(
    useCallback(() => {
      if (!isRequested) return;
      useOffersReloadStore.getState().clearOffersReloadRequest();
      void refetch();
    }, [isRequested, refetch]),
  );
}
