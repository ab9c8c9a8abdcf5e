import { useState } from "react";

import type { SearchRequestDTO } from "@/api/schemas/search";
import { useCurrency, useFilterWithoutOnlinePayment, useLanguage, useLumivaleSuperFilter } from "@/hooks";
import type { DevicePosition } from "@/platform/position/types";
import { failsSoon, useInfiniteSearchHotels } from "@/queries";
import { abTestTaxesUsQueryParam } from "@/services/prices/allTaxes";
import { useSearchParamStore } from "@/stores/useSearchParamStore";
import { useSortMethodStore } from "@/stores/useSortMethodStore";

import { hasPlace } from "./firstSearch";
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
  const isEnabled = isMapCharged && (hasPlace(searchParams) || position !== undefined);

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
  return { query, search, shownSearch: useShownSearch(search, query.isPlaceholderData) };
}

/** One search, from a change by the guest to the next. */
export interface HeldSearch {
  inputs: readonly unknown[];
  request: SearchRequestDTO;
}

/**
 * The request as it was when one of the inputs changed last. What it also tells the server (the time, where the guest
 * is, how the place was sorted before) changes by itself, and must not start the search again.
 */
function useHeldSearch(inputs: readonly unknown[], getRequest: () => SearchRequestDTO): HeldSearch {
  // Otherwise the compiler keeps what the call answered, and with it the time of an earlier search.
  "use no memo";
  const [held, setHeld] = useState<HeldSearch>(() => ({ inputs, request: getRequest() }));
  if (inputs.every((input, index) => input === held.inputs[index])) return held;
  const next = { inputs, request: getRequest() };
  setHeld(next);
  return next;
}

/** The search whose hotels are on the screen: the one before, until the new one is answered. */
function useShownSearch(search: HeldSearch, arePreviousShown: boolean): HeldSearch {
  const [shown, setShown] = useState(search);
  if (shown === search || arePreviousShown) return shown;
  setShown(search);
  return search;
}
