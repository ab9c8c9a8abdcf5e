import type { SearchParams } from "@/constants/searchParams";
import { todayISODate } from "@/i18n/dates";
import { getDefaultCheckinDate } from "@/services/search/defaultCheckinDate";
import { searchParamsReducer } from "@/services/search/searchParamsReducer";
import { getEffectiveRemoteConfig } from "@/vendors/remote-config/remoteConfig";

/** The day of the search or, where it has none or one that has passed overnight, the market's default. */
export function getOpenDay({ checkinDate }: SearchParams): string {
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
