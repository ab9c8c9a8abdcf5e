/** A link waits while its screen would take the place of what the guest is typing. */
import { useEffect, useEffectEvent } from "react";
import { create } from "zustand";

import { useDeeplinkStore } from "@/stores/useDeeplinkStore";

const useHolders = create<{ count: number }>(() => ({ count: 0 }));
const add = (count: number) => useHolders.setState((holders) => ({ count: holders.count + count }));

export const areLinksHeld = (): boolean => useHolders.getState().count > 0;
export const useAreLinksHeld = (): boolean => useHolders(({ count }) => count > 0);

/**
 * Holds links while `isHeld`.
 * @param isOutdated asked when it ends: the guest has gone on here, and the link that waited is dropped
 */
export function useHeldLinks(isHeld: boolean, isOutdated: () => boolean): void {
  const hasGoneOn = useEffectEvent(isOutdated);
  useEffect(() => {
    if (!isHeld) return;
    add(1);
    return () => {
      if (hasGoneOn()) useDeeplinkStore.getState().resetDeeplink();
      add(-1);
    };
  }, [isHeld]);
}
