import { useFocusEffect } from "expo-router";
import { useCallback, useEffect, useRef } from "react";

import { subscribeToBack } from "@/design-system/modals/backPresses";
import { topLayer, useLayerStack } from "@/design-system/modals/layerStack";

/** The device's back button belongs to the page only while no other screen lies above it. */
export function useDeviceBack(onBack: () => void): void {
  const goBack = useRef(onBack);
  useEffect(() => {
    goBack.current = onBack;
  });
  useFocusEffect(
    useCallback(
      () =>
        subscribeToBack(() => {
          // What lies over the page is closed first, whoever subscribed last.
          if (topLayer(useLayerStack.getState())) return false;
          goBack.current();
          return true;
        }),
      [],
    ),
  );
}
