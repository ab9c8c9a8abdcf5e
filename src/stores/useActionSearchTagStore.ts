/**
 * What changed the search last, for the search-results event and for the choice between list and map. Set just before
 * the search is written, and cleared once its results have come.
 */
import { create } from "zustand";

export type SearchActionTag =
  | "first_load"
  | "navigation"
  | "destination_change"
  | "date_change"
  | "apply_filters"
  | "top_filter"
  | "search_engine_navigation"
  | "map_move"
  | "zoom_in"
  | "zoom_out"
  | "unknown";

interface ActionSearchTagState {
  action?: SearchActionTag;
  setAction: (action?: SearchActionTag) => void;
}

export const useActionSearchTagStore = create<ActionSearchTagState>((set) => ({
  action: "first_load",
  setAction: (action) => set({ action }),
}));
