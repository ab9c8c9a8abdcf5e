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

import { useDraft } from "./draft";

/** How many hotels the search would find with the filters as they are, counted by what the search will send. */
export function useHotelCount() {
  const params = useDraft((state) => state.params);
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
  return useCountHotels(request, failsSoon);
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
