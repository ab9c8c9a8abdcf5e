import type { HotelCardDTO } from "@/api/schemas/hotelCard";

type PhotographedHotel = Pick<HotelCardDTO, "photos" | "sortedPhotos">;

/** The paths of a card's photos; the server's own order by appeal takes part in a test and isn't always there. */
export function getCardPhotos({ photos, sortedPhotos }: PhotographedHotel, areSorted: boolean): string[] {
  const shown = areSorted && sortedPhotos?.length ? sortedPhotos : photos;
  return (shown ?? []).flatMap((photo) => photo?.normal || []);
}
