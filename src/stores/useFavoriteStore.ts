/**
 * The ids of the favourite hotels: what every heart shows, signed in or not. Signing in joins the account's favourites
 * to them, signing out empties the list.
 */
import { createPersistedStore } from "./persistedStore";

interface FavoriteState {
  /** In the order added; an id may stand in it twice. */
  favorites: number[];
  /** Those of them that the signed-in guest's account has yet to accept. */
  unsent: number[];
  addFavorite: (hotelId: number) => void;
  deleteFavorite: (hotelId: number) => void;
  resetFavorites: () => void;
}

export const useFavoriteStore = createPersistedStore<FavoriteState>(
  {
    name: "favorite-storage",
    version: 1,
    // Nobody noted before which hotels the account lacks: better one too many than one lost.
    migrate: (stored) => {
      const { favorites } = stored as FavoriteState;
      return { favorites, unsent: favorites };
    },
  },
  (set) => ({
    favorites: [],
    unsent: [],
    addFavorite: (hotelId) => set(({ favorites }) => ({ favorites: [...favorites, hotelId] })),
    deleteFavorite: (hotelId) =>
      set(({ favorites, unsent }) => ({
        favorites: favorites.filter((id) => id !== hotelId),
        unsent: unsent.filter((id) => id !== hotelId),
      })),
    resetFavorites: () => set({ favorites: [], unsent: [] }),
  }),
);
