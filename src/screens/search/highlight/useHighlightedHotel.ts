import { useEffect, useRef, useState } from "react";

import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import type { ListHotelsOutput } from "@/api/schemas/search";
import { getFailureKind } from "@/errors/getFailureKind";
import {
  useCurrency,
  useFilterWithoutOnlinePayment,
  useLanguage,
  useLumivaleSuperFilter,
  useReloadOnReturn,
} from "@/hooks";
import { failsSoon, useSearchSpecificHotel } from "@/queries";
import { abTestTaxesUsQueryParam } from "@/services/prices/allTaxes";
import { useSearchHighlightStore } from "@/stores/useSearchHighlightStore";
import { useSearchParamStore } from "@/stores/useSearchParamStore";

import { isSameHighlightSearch } from "./highlight";

interface HighlightedHotel {
  highlightedHotel?: HotelCardDTO;
  /** It has no room for this search. */
  isUnavailable: boolean;
}

/**
 * Looks for the hotel among the results, then by itself for the day searched, and without a day where it is refused for
 * that one. While nobody can say what it has, it isn't shown.
 */
export function useHighlightedHotel(
  pages: readonly ListHotelsOutput[],
  isPricesIncludeAllTaxesUs: boolean,
  /** As for the results: older than that, it is loaded anew when the guest comes back. */
  freshMs: number,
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
  const { checkinDate, checkinTime, duration } = params;
  const dated = useSearchSpecificHotel(
    { id, params: { checkinDate, checkinTime, duration }, abtestTaxesAndFeesUS },
    { enabled: isActive, ...failsSoon },
    lang,
    currency,
  );
  const isRefused = dated.isError && getFailureKind(dated.error) === "refused";
  const dateless = useSearchSpecificHotel(
    { id, params: {}, abtestTaxesAndFeesUS },
    {
      enabled: isActive && isRefused,
      ...failsSoon,
      meta: { errorMessage: "Error on useSearchSpecificHotel" },
    },
    lang,
    currency,
  );

  useReloadOnReturn(dated, freshMs);
  useReloadOnReturn(dateless, freshMs);

  // Once refused, what it had before counts no more.
  const free = found ?? (isRefused ? undefined : dated.data);
  const hotel = free ?? (isRefused ? dateless.data : undefined);
  // Those that sell something else than rooms have no time slots.
  const isUnavailable = !free?.isBookable && !free?.offerAvailabilities?.timeslots?.length;
  const hasFailed = isRefused ? dateless.isError : dated.isError;
  const [last, setLast] = useState<HighlightedHotel>(NONE);
  if (!hotel && hasFailed && last !== NONE) setLast(NONE);
  if (hotel && (hotel !== last.highlightedHotel || isUnavailable !== last.isUnavailable)) {
    setLast({ highlightedHotel: hotel, isUnavailable });
  }

  if (!isActive) return NONE;
  if (hotel) return { highlightedHotel: hotel, isUnavailable };
  // Asked about another day, it stays in its place until there is an answer.
  return last.highlightedHotel?.id === id ? last : NONE;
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
