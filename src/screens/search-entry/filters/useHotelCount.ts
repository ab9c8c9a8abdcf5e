import { useEffect, useState } from "react";

import type { SearchRequestDTO } from "@/api/schemas/search";
import type { SearchParams } from "@/constants/searchParams";
import { useFilterWithoutOnlinePayment, useLumivaleSuperFilter } from "@/hooks";
import { useHeldSearch } from "@/hooks/useHeldSearch";
import { getUserCurrentTime } from "@/i18n/dates";
import type { DevicePosition } from "@/platform/position/types";
import { failsSoon, useCountHotels } from "@/queries";
import {
  hasPlace,
  searchParamsToSearchRequestDTO,
  withFilterFlags,
  type FilterFlags,
} from "@/services/search/searchRequest";
import { useGeolocationStore } from "@/stores/useGeolocationStore";

import { finishDraft, useDraft, useDraftStore } from "./draft";

/** Between two digits of a price nobody waits for a number. */
const TYPING_REST_MS = 500;

/**
 * What "Apply" would search for. A price that is being typed counts once the guest rests; what it counts as stays then, or
 * the prices of the hotels found by it would change it again.
 */
function useFinishedDraft(): { params: SearchParams; isResting: boolean } {
  const draft = useDraftStore();
  const params = useDraft((state) => state.params);
  const typedPrices = useDraft((state) => state.typedPrices);
  const [rested, setRested] = useState({ params, typedPrices, finished: params });
  const isTyping = Object.keys(typedPrices).length > 0;
  if (!isTyping && rested.finished !== params) setRested({ params, typedPrices, finished: params });
  useEffect(() => {
    if (!isTyping) return;
    const rest = () => setRested({ params, typedPrices, finished: finishDraft(draft.getState()) });
    const timer = setTimeout(rest, TYPING_REST_MS);
    return () => clearTimeout(timer);
  }, [isTyping, params, typedPrices, draft]);
  const isResting = !isTyping || (rested.params === params && rested.typedPrices === typedPrices);
  return { params: isTyping ? rested.finished : params, isResting };
}

/** How many hotels the search would find with the filters as they are, counted by what the search will send. */
export function useHotelCount() {
  const { params, isResting } = useFinishedDraft();
  const { isLumivaleFilterEnabled } = useLumivaleSuperFilter();
  const { isWithoutOnlinePaymentFilterEnabled } = useFilterWithoutOnlinePayment();
  const { request } = useHeldSearch(
    [params, isLumivaleFilterEnabled, isWithoutOnlinePaymentFilterEnabled],
    () =>
      toCountRequest(params, {
        isLumivaleFilterEnabled,
        isWithoutOnlinePaymentFilterEnabled,
        position: useGeolocationStore.getState().geolocation,
        now: new Date(),
      }),
  );
  const { data, isFetching, isError } = useCountHotels(request, failsSoon);
  return { data, isError, isFetching: isFetching || !isResting };
}

interface CountInputs extends FilterFlags {
  position?: DevicePosition;
  now: Date;
}

export const toCountRequest = (
  params: SearchParams,
  { position, now, ...flags }: CountInputs,
): SearchRequestDTO => ({
  ...searchParamsToSearchRequestDTO(withFilterFlags(params, flags)),
  userCurrentTime: getUserCurrentTime(params, now),
  ...(position && !hasPlace(params) && { userLocation: [position.longitude, position.latitude] }),
});
