import { useFocusEffect } from "expo-router";
import { useCallback, useState } from "react";

import { useOffersReloadStore } from "@/stores/useOffersReloadStore";

/** Whether the offers have to be loaded anew. Day pass and checkout ask for it; the page hears it once it is back. */
export function useOffersReload() {
  const isRequested = useOffersReloadStore((state) => state.shouldReloadOffers);
  const [shouldReloadOffers, setShouldReloadOffers] = useState(false);
  useFocusEffect(
    useCallback(() => {
      if (!isRequested) return;
      setShouldReloadOffers(true);
      useOffersReloadStore.getState().clearOffersReloadRequest();
    }, [isRequested]),
  );
  return {
    shouldReloadOffers,
    requestOffersReload: () => setShouldReloadOffers(true),
    resetShouldReloadOffers: () => setShouldReloadOffers(false),
  };
}
