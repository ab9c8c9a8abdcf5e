import { abClient } from "@/platform/ab-client";

import { useVariationsStore } from "./useVariationsStore";

/** Reads all variations of the visitor anew, without counting an exposure. A failure leaves the known ones. */
export function refreshVariations(): void {
  try {
    const visitorCode = abClient.getVisitorCode();
    const variations = abClient.getVariations({ visitorCode, onlyActive: false, track: false });
    useVariationsStore.getState().setVariations(
      Array.from(variations, ([key, { variationKey, experimentId }]) => ({
        key,
        variation: variationKey,
        experimentId,
      })),
    );
  } catch (error) {
    console.error("[KAMELEOON] error refreshing variations: ", error);
  }
}

export const useRefreshVariations = () => refreshVariations;
