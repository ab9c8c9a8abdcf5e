import { useFocusEffect } from "expo-router";
import { useCallback, useEffect, useRef } from "react";

import { appState } from "@/platform/app-state";

/**
 * Runs whenever the guest comes back to the screen: from another one, or from outside the app. By then the screen is drawn
 * for the present day and hour.
 */
export function useOnReturn(onReturn: () => void): void {
  const latest = useRef(onReturn);
  useEffect(() => {
    latest.current = onReturn;
  });
  const hasLeft = useRef(false);
  useFocusEffect(
    useCallback(() => {
      let timer: ReturnType<typeof setTimeout> | undefined;
      const report = () => {
        clearTimeout(timer);
        timer = setTimeout(() => latest.current(), 0);
      };
      if (hasLeft.current) report();
      const unsubscribe = appState.onReturn(report);
      return () => {
        hasLeft.current = true;
        clearTimeout(timer);
        unsubscribe();
      };
    }, []),
  );
}
