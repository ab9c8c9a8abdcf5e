/** The quick filter chosen on the home page, until the guest has said where to search or has left that screen. */
import { create } from "zustand";

import type { HomeFilter } from "@/constants/homeFilters";

interface HomePendingFiltersState {
  pendingFilters?: HomeFilter;
  setPendingFilters: (pendingFilters: HomeFilter) => void;
  clearPendingFilters: () => void;
}

export const useHomePendingFiltersStore = create<HomePendingFiltersState>((set) => ({
  pendingFilters: undefined,
  setPendingFilters: (pendingFilters) => set({ pendingFilters }),
  clearPendingFilters: () => set({ pendingFilters: undefined }),
}));
