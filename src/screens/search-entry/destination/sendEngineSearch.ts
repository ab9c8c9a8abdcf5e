import { engineSearchTag } from "@/analytics/marketing/tags";
import type { EngineSearchTag } from "@/analytics/marketing/useTaggingPlan";

type EngineSearch = Omit<EngineSearchTag, "origin">;

/** Tells how the guest found a destination. */
export const sendEngineSearch = (search: EngineSearch): void =>
  void engineSearchTag({ ...search, origin: "home_search_engine" });
