import { useEffect, useRef, useState } from "react";

import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import type { ListHotelsOutput } from "@/api/schemas/search";
import { useCurrency, useFilterWithoutOnlinePayment, useLanguage, useLumivaleSuperFilter } from "@/hooks";
import { tryAgain, useSearchSpecificHotel } from "@/queries";
import { abTestTaxesUsQueryParam } from "@/services/prices/allTaxes";
import { useSearchHighlightStore } from "@/stores/useSearchHighlightStore";
import { useSearchParamStore } from "@/stores/useSearchParamStore";

import { isSameHighlightSearch } from "./highlight";

interface HighlightedHotel {
  highlightedHotel?: HotelCardDTO;
  /** It has no room for this search. */
  isUnavailable: boolean;
}

/** Looks for the hotel among the results, then by itself for the day searched, then without a day. */
export function useHighlightedHotel(
  pages: readonly ListHotelsOutput[],
  isPricesIncludeAllTaxesUs: boolean,
): HighlightedHotel {
  const params = useSearchParamStore((state) => state.searchParams);
  const { highlight, clearHighlight } = useSearchHighlightStore();
  const isActive = highlight !== null && isSameHighlightSearch(highlight.searchParams, params);
  useClearedByFilters(clearHighlight);
  useEffect(() => {
    if (highlight && !isActive) clearHighlight();
  }, [highlight, isActive, clearHighlight]);

  const { lang } = useLanguage();
  const { currency } = useCurrency();
  const id = highlight?.hotelId ?? 0;
  const found = pages.flatMap((page) => page.hotels ?? []).find((hotel) => hotel.id === id && hotel.position);
  const abtestTaxesAndFeesUS = abTestTaxesUsQueryParam(isPricesIncludeAllTaxesUs);
  const { checkinDate, checkinTime, duration, userCurrentTime } = params;
  const dated = useSearchSpecificHotel(
    { id, params: { checkinDate, checkinTime, duration, userCurrentTime }, abtestTaxesAndFeesUS },
    { enabled: isActive, retry: false },
    lang,
    currency,
  );
  const dateless = useSearchSpecificHotel(
    { id, params: {}, abtestTaxesAndFeesUS },
    {
      enabled: isActive && dated.isError,
      retry: tryAgain(1),
      meta: { errorMessage: "Error on useSearchSpecificHotel" },
    },
    lang,
    currency,
  );

  const hotel = found ?? dated.data ?? dateless.data;
  const isUnavailable = (!found && !dated.data) || !hotel?.offerAvailabilities?.timeslots?.length;
  const [last, setLast] = useState<HighlightedHotel>(NONE);
  if (hotel && (hotel !== last.highlightedHotel || isUnavailable !== last.isUnavailable)) {
    setLast({ highlightedHotel: hotel, isUnavailable });
  }

  if (!isActive) return NONE;
  if (hotel) return { highlightedHotel: hotel, isUnavailable };
  // Asked about another day, it stays in its place until there is an answer.
  return last.highlightedHotel?.id === id && !dateless.isError ? last : NONE;
}

const NONE: HighlightedHotel = { isUnavailable: false };

/** These filters stand beside the search record, so the comparison of records doesn't see them. */
function useClearedByFilters(clearHighlight: () => void): void {
  const { isLumivaleFilterEnabled } = useLumivaleSuperFilter();
  const { isWithoutOnlinePaymentFilterEnabled } = useFilterWithoutOnlinePayment();
  const filters = `${isLumivaleFilterEnabled} ${isWithoutOnlinePaymentFilterEnabled}`;
  const previous = useRef(filters);
  useEffect(() => {
    if (previous.current === filters) return;
    previous.current = filters;
    clearHighlight();
  }, [filters, clearHighlight]);
}
