import { useLocalSearchParams, useNavigation } from "expo-router";
import { useState } from "react";

import { useOnNewDay, useRemoteConfig } from "@/hooks";
import { isISODay, toISODate } from "@/i18n/dates";
import { getDefaultCheckinDate } from "@/services/search/defaultCheckinDate";

import type { HotelRouteParams } from "../hotelRouteParams";

/**
 * The page's one date, "yyyy-MM-dd": the route's, or the market's default where a link has none, or one that has passed or
 * means nothing.
 */
export function useCheckinDate(): [checkinDate: string, setCheckinDate: (date: string) => void] {
  const { checkinDate } = useLocalSearchParams<HotelRouteParams>();
  // The router's own `setParams` would write to whatever screen lies on top.
  const navigation = useNavigation<{ setParams: (params: Partial<HotelRouteParams>) => void }>();
  const { timeBeforeTomorrow } = useRemoteConfig();
  const [openedAt, setOpenedAt] = useState(() => new Date());
  useOnNewDay(() => setOpenedAt(new Date()));
  const defaultDate = getDefaultCheckinDate(timeBeforeTomorrow, openedAt) ?? toISODate(openedAt);
  const isAhead = isISODay(checkinDate) && checkinDate >= toISODate(openedAt);
  return [isAhead ? checkinDate : defaultDate, (date) => navigation.setParams({ checkinDate: date })];
}
