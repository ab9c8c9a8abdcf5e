import { useFavoriteStore } from "@/stores/useFavoriteStore";

import { addFavorite, removeFavorite, toggleFavorite } from "./favorites";

export function useFavorites() {
  const favoriteHotelIds = useFavoriteStore((state) => state.favorites);
  return { favoriteHotelIds, addFavorite, removeFavorite, toggleFavorite };
}
