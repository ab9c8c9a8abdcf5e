/** The hotel that an incoming link wants first among the results, as long as the search stays the link's own. */
import { create } from "zustand";

import type { SearchParams } from "@/constants/searchParams";

export interface SearchHighlight {
  hotelId: number;
  /** The search that was written together with it. */
  searchParams: SearchParams;
}

interface SearchHighlightState {
  highlight: SearchHighlight | null;
  setHighlight: (highlight: SearchHighlight) => void;
  clearHighlight: () => void;
}

export const useSearchHighlightStore = create<SearchHighlightState>((set) => ({
  highlight: null,
  setHighlight: (highlight) => set({ highlight }),
  clearHighlight: () => set({ highlight: null }),
}));
