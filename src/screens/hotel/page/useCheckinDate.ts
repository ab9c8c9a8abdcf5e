import { isValid } from "date-fns";
import { useLocalSearchParams, useNavigation } from "expo-router";
import { useState } from "react";

import { useRemoteConfig } from "@/hooks";
import { parseISODate, toISODate } from "@/i18n/dates";
import { getDefaultCheckinDate } from "@/services/search/defaultCheckinDate";

import type { HotelRouteParams } from "../hotelRouteParams";

/** Any link can open the page, with any text for a date. */
const isDay = (text: unknown): text is string =>
  typeof text === "string" && /^\d{4}-\d{2}-\d{2}$/.test(text) && isValid(parseISODate(text));

/** The page's one date, "yyyy-MM-dd": the route's, or the market's default for a route without one. */
export function useCheckinDate(): [checkinDate: string, setCheckinDate: (date: string) => void] {
  const { checkinDate } = useLocalSearchParams<HotelRouteParams>();
  // The router's own `setParams` would write to whatever screen lies on top.
  const navigation = useNavigation<{ setParams: (params: Partial<HotelRouteParams>) => void }>();
  const { timeBeforeTomorrow } = useRemoteConfig();
  const [openedAt] = useState(() => new Date());
  const defaultDate = getDefaultCheckinDate(timeBeforeTomorrow, openedAt) ?? toISODate(openedAt);
  return [
    isDay(checkinDate) ? checkinDate : defaultDate,
    (date) => navigation.setParams({ checkinDate: date }),
  ];
}
