import { useEffect, useRef, useState } from "react";

import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import type { ListHotelsOutput } from "@/api/schemas/search";

import { withHighlightedHotel } from "../highlight/highlight";
import { withPinnedHotel } from "./carouselItems";

interface CarouselPagesInputs {
  pages: readonly ListHotelsOutput[];
  search: unknown;
  /** The search that found these pages; another one starts at its first page. */
  shownSearch: unknown;
  highlightedHotel?: HotelCardDTO;
  selected: number | undefined;
  setSelected: (hotelId: number) => void;
  hasNextPage: boolean;
  /** Resolves with all pages that are there then. */
  loadNextPage: () => Promise<readonly ListHotelsOutput[]>;
}

interface Place {
  shownSearch: unknown;
  pageIndex: number;
  /** The hotel that stands first. */
  pinnedHotelId?: number;
  /** The search that ran when it was put there: its results keep it in front. */
  pinnedIn?: unknown;
}

/** The card is gone from the screen by then. */
const UNPIN_MS = 700;

/** Which page of the results the carousel and the map show. */
export function useCarouselPages({
  pages,
  search,
  shownSearch,
  highlightedHotel,
  selected,
  setSelected,
  hasNextPage,
  loadNextPage,
}: CarouselPagesInputs) {
  const [held, setPlace] = useState<Place>({ shownSearch, pageIndex: 0 });
  const place = held.shownSearch === shownSearch ? held : startAnew(held, shownSearch);
  const { pinnedHotelId } = place;
  // Asked for again after a while, the search may have fewer pages.
  const pageIndex = Math.min(place.pageIndex, Math.max(0, pages.length - 1));

  const searchRef = useRef(search);
  useEffect(() => {
    searchRef.current = search;
  }, [search]);

  const hasSelection = selected !== undefined;
  useEffect(() => {
    if (hasSelection) return;
    const timer = setTimeout(
      () =>
        setPlace((current) => (current.pinnedHotelId ? { ...current, pinnedHotelId: undefined } : current)),
      UNPIN_MS,
    );
    return () => clearTimeout(timer);
  }, [hasSelection]);

  const hotelsOf = (page: ListHotelsOutput | undefined, index: number) =>
    withHighlightedHotel(page?.hotels ?? [], highlightedHotel, index === 0);

  /**
   * Tells whether it has turned to a further page: the guest stays where they are until that has come, and may have
   * gone elsewhere by then.
   */
  async function turnToNextPage(isAwaited: () => boolean): Promise<boolean> {
    const next = pageIndex + 1;
    const loaded = pages[next] || !hasNextPage ? pages : await loadNextPage();
    if (!loaded[next] || searchRef.current !== search || !isAwaited()) return false;
    const first = hotelsOf(loaded[next], next)[0];
    setPlace({ shownSearch, pageIndex: next, pinnedHotelId: first?.id });
    if (first) setSelected(first.id);
    return true;
  }

  function turnToPreviousPage(): void {
    if (pageIndex === 0) return;
    const last = hotelsOf(pages[pageIndex - 1], pageIndex - 1).at(-1);
    setPlace({ shownSearch, pageIndex: pageIndex - 1 });
    if (last) setSelected(last.id);
  }

  /** After the same search was answered again, its hotel may stand on another page. Tells whether there is a card. */
  function keepSelected(): boolean {
    const isOn = (index: number) => hotelsOf(pages[index], index).some(({ id }) => id === selected);
    if (isOn(pageIndex)) return true;
    const found = pages.findIndex((_page, index) => isOn(index));
    if (found >= 0) setPlace({ shownSearch, pageIndex: found });
    return found >= 0;
  }

  return {
    pageIndex,
    keepSelected,
    hotels: withPinnedHotel(hotelsOf(pages[pageIndex], pageIndex), pinnedHotelId),
    hasPrevPage: pageIndex > 0,
    hasNextPage: pageIndex + 1 < pages.length || hasNextPage,
    turnToNextPage,
    turnToPreviousPage,
    pinHotel: (hotelId: number) => setPlace({ ...place, pinnedHotelId: hotelId, pinnedIn: search }),
  };
}

const startAnew = ({ pinnedHotelId, pinnedIn }: Place, shownSearch: unknown): Place => ({
  shownSearch,
  pageIndex: 0,
  pinnedHotelId: pinnedIn === shownSearch ? pinnedHotelId : undefined,
});
