import { addDays } from "date-fns";
import { useRouter } from "expo-router";
import type { StyleProp, ViewStyle } from "react-native";

import { useToday } from "@/design-system/calendars/useToday";
import { parseISODate, toISODate } from "@/i18n/dates";
import type { Formatter } from "@/i18n/formatter";
import { useIntl } from "@/i18n/intl";
import { useSearchParamStore } from "@/stores/useSearchParamStore";

import { DSSearchBar } from "./DSSearchBar";

/** Where and when the guest searches; each half leads to its own screen. */
export function SearchBar({ style }: { style?: StyleProp<ViewStyle> }) {
  const router = useRouter();
  const intl = useIntl();
  const today = useToday();
  const placeName = useSearchParamStore((state) => state.searchParams.placeName);
  const checkinDate = useSearchParamStore((state) => state.searchParams.checkinDate);
  return (
    <DSSearchBar
      style={style}
      leftValue={placeName}
      rightValue={getDayLabel(checkinDate, today, intl)}
      leftOnPress={() => router.navigate("/search/searchEngine")}
      rightOnPress={() => router.navigate("/search/searchDate")}
    />
  );
}

export function getDayLabel(day: string | undefined, today: string, intl: Formatter): string {
  if (!day) return intl.formatMessage({ id: "common.calendar.noDate" });
  if (day === today) return intl.formatMessage({ id: "common.calendar.today" });
  if (day === toISODate(addDays(parseISODate(today), 1))) {
    return intl.formatMessage({ id: "common.calendar.tomorrow" });
  }
  // Read and written in UTC, so that the day stays the day west of it too.
  return intl.formatDate(day, { day: "2-digit", month: "long", timeZone: "UTC" });
}
