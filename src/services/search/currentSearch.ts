import type { SearchParams } from "@/constants/searchParams";
import { todayISODate } from "@/i18n/dates";
import { getDefaultCheckinDate } from "@/services/search/defaultCheckinDate";
import { searchParamsReducer } from "@/services/search/searchParamsReducer";
import { hasPlace } from "@/services/search/searchRequest";
import { useGeolocationStore } from "@/stores/useGeolocationStore";
import { useSearchParamStore } from "@/stores/useSearchParamStore";
import { getEffectiveRemoteConfig } from "@/vendors/remote-config/remoteConfig";

const getDefaultDay = (): string =>
  getDefaultCheckinDate(getEffectiveRemoteConfig().timeBeforeTomorrow) ?? todayISODate();

/** The first of these days that hasn't passed, perhaps overnight, else the market's default. */
export function getOpenDay(...days: (string | undefined)[]): string {
  const today = todayISODate();
  return days.find((day) => day && day >= today) ?? getDefaultDay();
}

export function withOpenDay(params: SearchParams): SearchParams {
  const day = getOpenDay(params.checkinDate);
  return day === params.checkinDate
    ? params
    : searchParamsReducer(params, { type: "updateParams", name: "checkinDate", value: day });
}

/**
 * The search that a guest goes on from. Nobody may have said where yet: a link opened one of its screens, or only a day
 * was chosen, on a hotel's page. Then it is around the guest, or in the market's own city where they aren't known to be.
 */
export function getCurrentSearch(): SearchParams {
  const { searchParams } = useSearchParamStore.getState();
  return withOpenDay(hasPlace(searchParams) ? searchParams : { ...searchParams, ...getFirstPlace() });
}

function getFirstPlace(): SearchParams {
  const { geolocation } = useGeolocationStore.getState();
  if (geolocation) return { centroid: [geolocation.latitude, geolocation.longitude] };
  const { searchPage } = getEffectiveRemoteConfig();
  return searchPage ? { placeSlug: searchPage } : {};
}

/** The day of the search, unless it is one that was searched unasked. */
export function getChosenDay(): string | undefined {
  const { checkinDate } = getCurrentSearch();
  const { unaskedDay } = useSearchParamStore.getState();
  return checkinDate === getDefaultDay() || checkinDate === unaskedDay ? undefined : checkinDate;
}
