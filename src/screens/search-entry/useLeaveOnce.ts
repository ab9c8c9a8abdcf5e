import { useFocusEffect } from "expo-router";
import { useCallback, useRef } from "react";

/** A screen is left once, however often the guest taps while it slides away; it can be left again after a way back. */
export function useLeaveOnce(): (leave: () => void) => void {
  const isLeaving = useRef(false);
  useFocusEffect(
    useCallback(() => {
      isLeaving.current = false;
    }, []),
  );
  return useCallback((leave) => {
    if (isLeaving.current) return;
    isLeaving.current = true;
    leave();
  }, []);
}
