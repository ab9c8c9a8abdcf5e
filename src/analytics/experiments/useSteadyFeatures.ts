import { useEffect } from "react";

import { useVariationsStore } from "./useVariationsStore";

/**
 * While a screen `isInUse`, no feature turns on or off, here or elsewhere: what guests chose on one screen is what the
 * next one sells, at the same price. What the A/B client says meanwhile shows once all such screens are closed.
 */
export function useSteadyFeatures(isInUse = true): void {
  useEffect(() => {
    if (!isInUse) return;
    const { hold, release } = useVariationsStore.getState();
    hold();
    return release;
  }, [isInUse]);
}
