import type { HotelDTO } from "@/api/schemas/hotel";
import type { PhotoDTO } from "@/api/schemas/values";

/**
 * The photos of a hotel's page and gallery. Here the test of photos in the order of their appeal shows that order to the
 * guests who don't take part, unlike on the cards.
 */
export function getHotelPhotos(
  { photos, sortedPhotos }: Pick<HotelDTO, "photos" | "sortedPhotos">,
  isInSortingTest: boolean,
): PhotoDTO[] {
  const shown = !isInSortingTest && sortedPhotos?.length ? sortedPhotos : photos;
  return (shown ?? []).filter((photo) => photo?.normal);
}
