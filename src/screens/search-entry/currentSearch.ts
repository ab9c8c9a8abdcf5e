import type { SearchParams } from "@/constants/searchParams";
import { todayISODate } from "@/i18n/dates";
import { getDefaultCheckinDate } from "@/services/search/defaultCheckinDate";
import { searchParamsReducer } from "@/services/search/searchParamsReducer";
import { hasPlace } from "@/services/search/searchRequest";
import { useSearchParamStore } from "@/stores/useSearchParamStore";
import { getEffectiveRemoteConfig } from "@/vendors/remote-config/remoteConfig";

/** The day of the search or, where it has none or one that has passed overnight, the market's default. */
function getOpenDay({ checkinDate }: SearchParams): string {
  const today = todayISODate();
  if (checkinDate && checkinDate >= today) return checkinDate;
  return getDefaultCheckinDate(getEffectiveRemoteConfig().timeBeforeTomorrow) ?? today;
}

export function withOpenDay(params: SearchParams): SearchParams {
  const day = getOpenDay(params);
  return day === params.checkinDate
    ? params
    : searchParamsReducer(params, { type: "updateParams", name: "checkinDate", value: day });
}

/**
 * The search that a guest goes on from. A link can open one of its screens before anything was searched: then it is the
 * market's own.
 */
export function getCurrentSearch(): SearchParams {
  const { searchParams } = useSearchParamStore.getState();
  const { searchPage } = getEffectiveRemoteConfig();
  const isBegun = hasPlace(searchParams) || !searchPage;
  return withOpenDay(isBegun ? searchParams : { ...searchParams, placeSlug: searchPage });
}
