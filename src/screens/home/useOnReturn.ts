import { useFocusEffect } from "expo-router";
import { useCallback, useEffect, useRef } from "react";

import { appState } from "@/platform/app-state";

/** Runs whenever the guest comes back to the screen: from another one, or from outside the app. */
export function useOnReturn(onReturn: () => void): void {
  const latest = useRef(onReturn);
  useEffect(() => {
    latest.current = onReturn;
  });
  const hasLeft = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (hasLeft.current) latest.current();
      const unsubscribe = appState.subscribe((state) => {
        if (state === "active") latest.current();
      });
      return () => {
        hasLeft.current = true;
        unsubscribe();
      };
    }, []),
  );
}
