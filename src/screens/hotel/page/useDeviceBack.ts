import { useFocusEffect } from "expo-router";
import { useCallback, useEffect, useRef } from "react";

import { subscribeToBack } from "@/design-system/modals/backPresses";

/** The device's back button belongs to the page only while no other screen lies above it. */
export function useDeviceBack(onBack: () => void): void {
  const goBack = useRef(onBack);
  useEffect(() => {
    goBack.current = onBack;
  });
  // Subscribed once for each time in focus: the system asks the newest subscriber first, and a sheet that has opened
  // since has to be asked before the page.
  useFocusEffect(
    useCallback(
      () =>
        subscribeToBack(() => {
          goBack.current();
          return true;
        }),
      [],
    ),
  );
}
