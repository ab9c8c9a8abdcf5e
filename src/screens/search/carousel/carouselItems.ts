/** The carousel shows one page of results, with a way to the pages beside it at its ends. */
import type { HotelCardDTO } from "@/api/schemas/hotelCard";

export type CarouselItem =
  { kind: "prev" } | { kind: "hotel"; hotel: HotelCardDTO; index: number } | { kind: "next" };

export function toCarouselItems(
  hotels: readonly HotelCardDTO[],
  { hasPrevPage, hasNextPage }: { hasPrevPage: boolean; hasNextPage: boolean },
): CarouselItem[] {
  return [
    ...(hasPrevPage ? [{ kind: "prev" } as const] : []),
    ...hotels.map((hotel, index) => ({ kind: "hotel", hotel, index }) as const),
    ...(hasNextPage ? [{ kind: "next" } as const] : []),
  ];
}

export const getItemKey = (item: CarouselItem): string =>
  item.kind === "hotel" ? `search-map-list-vb-${item.hotel.id}` : `carousel-${item.kind}-page`;

export const findHotelItem = (items: readonly CarouselItem[], hotelId: number | undefined): number =>
  items.findIndex((item) => item.kind === "hotel" && item.hotel.id === hotelId);

/** The selected hotel, else the first. */
export const getStartIndex = (items: readonly CarouselItem[], selectedHotelId: number | undefined): number =>
  Math.max(
    0,
    findHotelItem(items, selectedHotelId),
    items.findIndex((item) => item.kind === "hotel"),
  );

/** The hotels in the order of the carousel: one that was tapped on the map comes first. */
export function withPinnedHotel(hotels: HotelCardDTO[], pinnedHotelId: number | undefined): HotelCardDTO[] {
  const pinned = hotels.find(({ id }) => id === pinnedHotelId);
  return !pinned || hotels[0] === pinned ? hotels : [pinned, ...hotels.filter((hotel) => hotel !== pinned)];
}
