import { router } from "expo-router";

import { getCurrentSearch, getOpenDay } from "@/services/search/currentSearch";
import type { SearchHistoryEntry } from "@/services/search/searchHistory";
import { useMapPOI } from "@/stores/useMapPOI";

import type { HotelChoice, Suggested } from "./placeChoice";
import { sendEngineSearch } from "./sendEngineSearch";

interface Circumstances {
  /** What the guest typed. */
  query: string;
  addHistoryItem: (entry: SearchHistoryEntry) => void;
  /** Of the step by step search: the day chosen there, and amenities that the stay must include. */
  day?: string;
  groupIds?: number[];
}

/** A hotel's page opens over the screen, which stays as it is; the search doesn't change. */
export function openChosenHotel(
  { slug, historyEntry }: HotelChoice,
  suggestion: Suggested | undefined,
  { query, addHistoryItem, day, groupIds }: Circumstances,
): void {
  const checkinDate = getOpenDay(day, getCurrentSearch().checkinDate);
  useMapPOI.getState().setPoi();
  if (historyEntry) addHistoryItem(historyEntry);
  if (suggestion) {
    sendEngineSearch({
      search_term: suggestion.name,
      selected_suggestion_type: "hotel",
      selected_date: checkinDate,
      suggestion_index: suggestion.index + 1,
      query,
      ...(groupIds && { amenitiesAccessIncludedGroupIds: groupIds }),
    });
  }
  router.navigate({
    pathname: "/hotel/[slug]",
    params: { slug, checkinDate, ...(groupIds && { offerType: "zelmor" }) },
  });
}
