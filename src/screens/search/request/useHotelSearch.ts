import { useState } from "react";

import { useCurrency, useFilterWithoutOnlinePayment, useLanguage, useLumivaleSuperFilter } from "@/hooks";
import { useHeldSearch, type HeldSearch } from "@/hooks/useHeldSearch";
import type { DevicePosition } from "@/platform/position/types";
import { failsSoon, useInfiniteSearchHotels } from "@/queries";
import { abTestTaxesUsQueryParam } from "@/services/prices/allTaxes";
import { hasPlace } from "@/services/search/searchRequest";
import { useSearchParamStore } from "@/stores/useSearchParamStore";
import { useSortMethodStore } from "@/stores/useSortMethodStore";

import { toSearchRequest } from "./searchRequest";

interface HotelSearchInputs {
  position?: DevicePosition;
  isMapCharged: boolean;
  isPricesIncludeAllTaxesUs: boolean;
}

/** The hotels of the app's one search, page by page. */
export function useHotelSearch({ position, isMapCharged, isPricesIncludeAllTaxesUs }: HotelSearchInputs) {
  const searchParams = useSearchParamStore((state) => state.searchParams);
  const { isLumivaleFilterEnabled } = useLumivaleSuperFilter();
  const { isWithoutOnlinePaymentFilterEnabled } = useFilterWithoutOnlinePayment();
  const { lang } = useLanguage();
  const { currency } = useCurrency();
  const isPlaceKnown = hasPlace(searchParams) || position !== undefined;
  const isEnabled = isMapCharged && isPlaceKnown;

  const search = useHeldSearch(
    [searchParams, isLumivaleFilterEnabled, isWithoutOnlinePaymentFilterEnabled, lang, currency, isEnabled],
    () =>
      toSearchRequest({
        searchParams,
        isLumivaleFilterEnabled,
        isWithoutOnlinePaymentFilterEnabled,
        position,
        sortMethods: useSortMethodStore.getState(),
        now: new Date(),
      }),
  );

  const query = useInfiniteSearchHotels(
    search.request,
    abTestTaxesUsQueryParam(isPricesIncludeAllTaxesUs),
    undefined,
    {
      enabled: isEnabled,
      ...failsSoon,
      meta: { errorMessage: "Error on useInfiniteSearchHotels" },
    },
    lang,
    currency,
  );
  return { query, search, isPlaceKnown, shownSearch: useShownSearch(search, query.isPlaceholderData) };
}

/** The search whose hotels are on the screen: the one before, until the new one is answered. */
function useShownSearch(search: HeldSearch, arePreviousShown: boolean): HeldSearch {
  const [shown, setShown] = useState(search);
  if (shown === search || arePreviousShown) return shown;
  setShown(search);
  return search;
}
