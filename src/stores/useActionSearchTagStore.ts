/**
 * What changed the search last, for the search-results event and for the choice between list and map. Set by
 * `changeSearch` together with the search, and cleared once its results have come.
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
  clearAction: () => void;
}

export const useActionSearchTagStore = create<ActionSearchTagState>((set) => ({
  action: "first_load",
  clearAction: () => set({ action: undefined }),
}));
