/**
 * The ids of the favourite hotels: what every heart shows, signed in or not. Signing in joins the account's favourites
 * to them, signing out empties the list.
 */
import { createPersistedStore } from "./persistedStore";

interface FavoriteState {
  /** In the order added; an id may stand in it twice. */
  favorites: number[];
  addFavorite: (hotelId: number) => void;
  deleteFavorite: (hotelId: number) => void;
  resetFavorites: () => void;
}

export const useFavoriteStore = createPersistedStore<FavoriteState>(
  { name: "favorite-storage", version: 0 },
  (set) => ({
    favorites: [],
    addFavorite: (hotelId) => set(({ favorites }) => ({ favorites: [...favorites, hotelId] })),
    deleteFavorite: (hotelId) =>
      set(({ favorites }) => ({ favorites: favorites.filter((id) => id !== hotelId) })),
    resetFavorites: () => set({ favorites: [] }),
  }),
);
