/** The app's one hotel search, changed by `changeSearch` alone. */
import { create } from "zustand";

import type { SearchHotelAggregation } from "@/api/schemas/search";
import type { SearchParams } from "@/constants/searchParams";

interface SearchParamState {
  searchParams: SearchParams;
  /** The day that was searched because nobody had chosen one. By now the market's default may be the next. */
  unaskedDay?: string;
  /** Where the guest was when a search began there unasked: this very array, as long as nobody has chosen a place. */
  unaskedCentroid?: SearchParams["centroid"];
  /** How many hotels of the last result match each filter; absent until a first search succeeded. */
  aggregations?: SearchHotelAggregation;
  isLumivaleActive: boolean;
  setIsLumivaleActive: (isLumivaleActive: boolean) => void;
}

export const useSearchParamStore = create<SearchParamState>((set) => ({
  searchParams: {},
  aggregations: undefined,
  isLumivaleActive: false,
  setIsLumivaleActive: (isLumivaleActive) => set({ isLumivaleActive }),
}));
