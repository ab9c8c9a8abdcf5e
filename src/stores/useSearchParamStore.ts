/** The app's one hotel search. Writers build the new record with `searchParamsReducer` and replace the old one. */
import { create } from "zustand";

import type { SearchHotelAggregation } from "@/api/schemas/search";
import type { SearchParams } from "@/constants/searchParams";

interface SearchParamState {
  searchParams: SearchParams;
  /** How many hotels of the last result match each filter; absent until a first search succeeded. */
  aggregations?: SearchHotelAggregation;
  isLumivaleActive: boolean;
  setSearchParams: (searchParams: SearchParams) => void;
  setAggregations: (aggregations: SearchHotelAggregation) => void;
  setIsLumivaleActive: (isLumivaleActive: boolean) => void;
}

export const useSearchParamStore = create<SearchParamState>((set) => ({
  searchParams: {},
  aggregations: undefined,
  isLumivaleActive: false,
  setSearchParams: (searchParams) => set({ searchParams }),
  setAggregations: (aggregations) => set({ aggregations }),
  setIsLumivaleActive: (isLumivaleActive) => set({ isLumivaleActive }),
}));
