/** The pages of results as the carousel shows them: one at a time, and none without a card. */
import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import type { ListHotelsOutput } from "@/api/schemas/search";
import type { useInfiniteSearchHotels } from "@/queries";

import { withHighlightedHotel } from "../highlight/highlight";

export type Pages = readonly ListHotelsOutput[];

/** All pages that are there after a load. */
export interface LoadedPages {
  pages: Pages;
  hasMore: boolean;
  hasFailed: boolean;
}

type PagedQuery = Pick<
  ReturnType<typeof useInfiniteSearchHotels>,
  "data" | "hasNextPage" | "isFetchNextPageError"
>;

export const toLoadedPages = ({ data, hasNextPage, isFetchNextPageError }: PagedQuery): LoadedPages => ({
  pages: data?.pages ?? [],
  hasMore: hasNextPage,
  hasFailed: isFetchNextPageError,
});

export const hotelsOf = (pages: Pages, index: number, highlighted: HotelCardDTO | undefined) =>
  withHighlightedHotel(pages[index]?.hotels ?? [], highlighted, index === 0);

/** The nearest page with a card, from a place on forwards or backwards. */
export function findPage(
  pages: Pages,
  highlighted: HotelCardDTO | undefined,
  from: number,
  step: 1 | -1,
): number | undefined {
  for (let index = from; index >= 0 && index < pages.length; index += step) {
    if (hotelsOf(pages, index, highlighted).length > 0) return index;
  }
  return undefined;
}

/** The page turned to, or one before it: asked for again after a while, the search may have fewer. */
export const getShownPage = (pages: Pages, highlighted: HotelCardDTO | undefined, chosen: number): number =>
  findPage(pages, highlighted, Math.min(chosen, pages.length - 1), -1) ?? 0;

/** Where a hotel's card stands, on the page shown if it has one there; -1 without one. */
export function findPageWith(
  pages: Pages,
  highlighted: HotelCardDTO | undefined,
  hotelId: number | undefined,
  shown: number,
): number {
  const isOn = (index: number) => hotelsOf(pages, index, highlighted).some(({ id }) => id === hotelId);
  return isOn(shown) ? shown : pages.findIndex((_page, index) => isOn(index));
}
