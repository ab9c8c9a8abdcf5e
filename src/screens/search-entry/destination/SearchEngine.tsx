import { useEffect } from "react";

import { FEATURE_KEYS } from "@/analytics/experiments/featureKeys";
import { useSteadyFeatures } from "@/analytics/experiments/useSteadyFeatures";
import { useKameleoonFeatureFlag } from "@/hooks";
import { useHomePendingFiltersStore } from "@/stores/useHomePendingFiltersStore";

import { SearchPlaceScreen } from "../stepper/SearchPlaceScreen";
import { SearchEngineScreen } from "./SearchEngineScreen";

/** Where to search; in an experiment together with when, step by step. */
export function SearchEngine() {
  const withIntent = useKameleoonFeatureFlag(FEATURE_KEYS.SEARCH_ENGINE_WITH_INTENT).value;
  const withoutIntent = useKameleoonFeatureFlag(FEATURE_KEYS.SEARCH_ENGINE_WITHOUT_INTENT).value;

  // Whatever the A/B client answers meanwhile, the page with what was typed into it stays.
  useSteadyFeatures();

  // A quick filter waits for the choice of a place here, and for no later one.
  useEffect(() => () => useHomePendingFiltersStore.getState().clearPendingFilters(), []);

  return withIntent === "on" || withoutIntent === "on" ? <SearchPlaceScreen /> : <SearchEngineScreen />;
}
