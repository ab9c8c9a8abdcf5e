import { useEffect } from "react";

import { abClient } from "@/platform/ab-client";

import { trackExposure } from "./exposures";
import type { FeatureKey } from "./featureKeys";
import { useServicesInitStore } from "./useServicesInitStore";
import { findExposure, findVariation, useVariationsStore } from "./useVariationsStore";

/**
 * Whether a feature is "on" or "off" for this guest: "off" until the A/B client is ready, then its answer, and the
 * screen follows. Asking counts the guest as exposed to the experiment; pass `enabled` false where the feature can't
 * show.
 */
export function useKameleoonFeatureFlag(featureKey: FeatureKey, enabled = true) {
  const isAsked = useServicesInitStore((state) => state.kameleoonInitialized) && enabled;
  const value = useVariationsStore((state) => state.getVariationValue(featureKey));
  const exposure = useVariationsStore((state) => findExposure(state, featureKey));

  // Also when a new configuration turns the feature, or makes it part of an experiment, while the screen is open.
  useEffect(() => {
    if (isAsked && exposure !== undefined) expose(featureKey);
  }, [isAsked, exposure, featureKey]);

  return { value: isAsked ? value : "off", loading: false };
}

/** Tells the services what the guest sees, after bringing the known variation up to date. */
function expose(key: FeatureKey): void {
  try {
    const visitorCode = abClient.getVisitorCode();
    const answer = abClient.getVariation({ visitorCode, featureKey: key, track: true });
    const { variationKey: variation, experimentId } = answer;
    if (experimentId === null) return;

    const known = findVariation(useVariationsStore.getState(), key);
    const isNews = known !== variation;
    if (isNews) useVariationsStore.getState().syncVariation({ key, variation, experimentId });
    trackExposure({ key, variation, experimentId, visitorCode, snapshotValue: isNews ? known : undefined });
  } catch (error) {
    console.error("[KAMELEOON] Error fetching feature flag: ", error);
  }
}
