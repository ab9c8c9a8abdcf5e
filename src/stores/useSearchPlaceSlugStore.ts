/** The market's own search page, to which a search of a map area belongs. */
import { create } from "zustand";

interface SearchPlaceSlugState {
  searchPlaceSlug: string | null;
  updateSearchPlaceSlug: (searchPlaceSlug: string) => void;
}

export const useSearchPlaceSlugStore = create<SearchPlaceSlugState>((set) => ({
  searchPlaceSlug: null,
  updateSearchPlaceSlug: (searchPlaceSlug) => set({ searchPlaceSlug }),
}));
