import type { FavoriteDTO } from "@/api/schemas/favorites";

type Pages = readonly { hotels: readonly FavoriteDTO[] }[];

/**
 * The loaded hotels whose heart is still full, each once: a heart that was emptied moves the hotels of later pages up,
 * so that two pages can hold the same one.
 */
export function getShownFavorites(
  pages: Pages | undefined,
  favoriteHotelIds: readonly number[],
): FavoriteDTO[] {
  const wanted = new Set(favoriteHotelIds);
  return (pages ?? []).flatMap(({ hotels }) => hotels.filter(({ id }) => wanted.delete(id)));
}
