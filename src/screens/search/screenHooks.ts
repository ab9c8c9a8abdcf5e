/** What the map search screen does beside drawing. */
import { useFocusEffect } from "expo-router";
import { useCallback, useEffect, useRef, useState, type RefObject } from "react";

import { FEATURE_KEYS } from "@/analytics/experiments/featureKeys";
import { GOALS_IDS, trackKameleoon } from "@/analytics/experiments/goals";
import { useKameleoonFeatureFlag } from "@/analytics/experiments/useKameleoonFeatureFlag";
import type { ListHotelsOutput } from "@/api/schemas/search";
import { requestNotificationPermissions } from "@/services/engagement/useNotification";
import { useIsPricesIncludeAllTaxesUs } from "@/services/prices/allTaxes";
import { useLumivaleStore } from "@/stores/useLumivaleStore";
import { useMapSelectionResetStore } from "@/stores/useMapSelectionResetStore";

import type { SearchOutcome } from "./results/searchOutcome";
import type { SearchListHandle } from "./searchHandles";

/** What this guest's groups in the experiments make of the screen. */
export function useSearchFeatures() {
  const isPricesIncludeAllTaxesUs = useIsPricesIncludeAllTaxesUs();
  const hasTopFilters = useKameleoonFeatureFlag(FEATURE_KEYS.TOP_FILTER_SEARCH).value === "on";
  const hasAssistant = useKameleoonFeatureFlag(FEATURE_KEYS.AGENT_IA, !hasTopFilters).value === "on";
  return { isPricesIncludeAllTaxesUs, hasTopFilters, hasAssistant };
}

export function useIsScreenFocused(): boolean {
  const [isFocused, setIsFocused] = useState(false);
  useFocusEffect(
    useCallback(() => {
      setIsFocused(true);
      return () => setIsFocused(false);
    }, []),
  );
  return isFocused;
}

export function usePushPermission(isAsked: boolean): void {
  useEffect(() => {
    if (isAsked) void requestNotificationPermissions();
  }, [isAsked]);
}

/** A failure stays on the screen while the search is tried again, until an answer has come. */
export function useHasFailed(outcome: SearchOutcome | undefined): boolean {
  const [hasFailed, setHasFailed] = useState(false);
  if (outcome && hasFailed !== (outcome === "failed")) setHasFailed(outcome === "failed");
  return hasFailed;
}

/** The hotel that the guest chose since the search began. */
export function useFreshSelection(search: unknown) {
  const chosen = useRef<number>(undefined);
  useEffect(() => {
    chosen.current = undefined;
  }, [search]);
  return { get: () => chosen.current, set: (hotelId: number) => void (chosen.current = hotelId) };
}

const GOAL_MS = 1000;

/** `results` are those of all pages. */
export function useResultReports(pages: readonly ListHotelsOutput[], results: ListHotelsOutput | undefined) {
  useEffect(() => {
    const timer = setTimeout(() => trackKameleoon(GOALS_IDS.SEARCH), GOAL_MS);
    return () => clearTimeout(timer);
  }, [pages]);

  const hasLumivale = results?.hotels?.some((hotel) => hotel.type === "lumivale") ?? false;
  useEffect(() => useLumivaleStore.getState().setLumivaleStatus(hasLumivale), [hasLumivale]);
}

/** After a booking the map comes back without its selected hotel. */
export function useSelectionReset(onResetViewState: () => void): void {
  const reset = useRef(onResetViewState);
  useEffect(() => {
    reset.current = onResetViewState;
  });
  useFocusEffect(
    useCallback(() => {
      const { shouldResetSelection, consumeSelectionReset } = useMapSelectionResetStore.getState();
      if (!shouldResetSelection) return;
      reset.current();
      consumeSelectionReset();
    }, []),
  );
}

/** A hotel that comes first in the list is to be seen there. */
export function useHighlightInSight(
  hotelId: number | undefined,
  list: RefObject<SearchListHandle | null>,
): void {
  useEffect(() => {
    if (hotelId === undefined) return;
    const frame = requestAnimationFrame(() => list.current?.scrollToTop());
    return () => cancelAnimationFrame(frame);
  }, [hotelId, list]);
}
