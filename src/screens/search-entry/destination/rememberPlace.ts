import { useScoring } from "@/hooks";
import type { SearchHistoryEntry } from "@/services/search/searchHistory";

import type { PlaceChoice } from "./placeChoice";

/** What a choice says of the guest, whether they go on to search there or not. */
export function rememberPlace(
  { historyEntry, scoringAction }: PlaceChoice,
  addHistoryItem: (entry: SearchHistoryEntry) => void,
): void {
  if (historyEntry) addHistoryItem(historyEntry);
  if (scoringAction) useScoring.getState().markScoringActionAsDone(scoringAction);
}
