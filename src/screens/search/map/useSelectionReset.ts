import { useFocusEffect } from "expo-router";
import { useCallback, useEffect, useRef } from "react";

import { useMapSelectionResetStore } from "@/stores/useMapSelectionResetStore";

/** After a booking the map comes back without its selected hotel. */
export function useSelectionReset(onResetViewState: () => void): void {
  const reset = useRef(onResetViewState);
  useEffect(() => {
    reset.current = onResetViewState;
  });
  useFocusEffect(
    useCallback(() => {
      const { shouldResetSelection, consumeSelectionReset } = useMapSelectionResetStore.getState();
      if (!shouldResetSelection) return;
      reset.current();
      consumeSelectionReset();
    }, []),
  );
}
