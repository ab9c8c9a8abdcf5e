import { useEffect } from "react";

import { GOALS_IDS, trackKameleoon } from "@/analytics/experiments/goals";
import type { ListHotelsOutput } from "@/api/schemas/search";
import { useLumivaleStore } from "@/stores/useLumivaleStore";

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
