import { useEffect, useRef, useState } from "react";

import type { HotelCardDTO } from "@/api/schemas/hotelCard";

import { withPinnedHotel } from "./carouselItems";
import { findPage, findPageWith, getShownPage, hotelsOf, type LoadedPages, type Pages } from "./resultPages";

interface CarouselPagesInputs {
  pages: Pages;
  search: unknown;
  /** The search that found these pages; another one starts at its first page. */
  shownSearch: unknown;
  highlightedHotel?: HotelCardDTO;
  selected: number | undefined;
  setSelected: (hotelId: number) => void;
  /** There are more to be loaded. */
  hasNextPage: boolean;
  loadNextPage: () => Promise<LoadedPages>;
}

/** What came of the way to the next page; `none` leads the guest back to their hotel. */
export type PageTurn = "turned" | "failed" | "none";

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
  const pageIndex = getShownPage(pages, highlightedHotel, place.pageIndex);
  const hotels = withPinnedHotel(hotelsOf(pages, pageIndex, highlightedHotel), pinnedHotelId);
  const previousPage = findPage(pages, highlightedHotel, pageIndex - 1, -1);
  const nextPage = findPage(pages, highlightedHotel, pageIndex + 1, 1);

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

  /** The guest stays where they are until a further page has come, and may have gone elsewhere by then. */
  async function turnToNextPage(isAwaited: () => boolean): Promise<PageTurn> {
    let next = nextPage;
    let loaded: LoadedPages = { pages, hasMore: hasNextPage, hasFailed: false };
    while (next === undefined && loaded.hasMore) {
      const count = loaded.pages.length;
      loaded = await loadNextPage();
      if (searchRef.current !== search || !isAwaited()) return "none";
      if (loaded.hasFailed) return "failed";
      // Another load was under way, or this one was cancelled.
      if (loaded.pages.length <= count) return "none";
      next = findPage(loaded.pages, highlightedHotel, count, 1);
    }
    if (next === undefined) return "none";
    const first = hotelsOf(loaded.pages, next, highlightedHotel)[0]!;
    setPlace({ shownSearch, pageIndex: next, pinnedHotelId: first.id });
    setSelected(first.id);
    return "turned";
  }

  function turnToPreviousPage(): void {
    if (previousPage === undefined) return;
    setPlace({ shownSearch, pageIndex: previousPage });
    setSelected(hotelsOf(pages, previousPage, highlightedHotel).at(-1)!.id);
  }

  /** After the same search was answered again, its hotel may stand on another page. Tells whether there is a card. */
  function keepSelected(): boolean {
    const found = findPageWith(pages, highlightedHotel, selected, pageIndex);
    if (found >= 0 && found !== pageIndex) setPlace({ shownSearch, pageIndex: found });
    return found >= 0;
  }

  return {
    pageIndex,
    keepSelected,
    hotels,
    hasPrevPage: previousPage !== undefined,
    hasNextPage: hasNextPage || nextPage !== undefined,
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
