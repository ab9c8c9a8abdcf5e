import type { ReactNode } from "react";
import { StyleSheet } from "react-native";

import { FEATURE_KEYS } from "@/analytics/experiments/featureKeys";
import { CalendarPicker } from "@/design-system/calendars/CalendarPicker";
import { useKameleoonFeatureFlag } from "@/hooks";

import { useTabHeading } from "../tabs/SectionHeadings";

interface DateControlProps {
  /** "yyyy-MM-dd" */
  checkinDate: string;
  openDates: string[] | undefined;
  onChangeDate: (date: string) => void;
  openCalendar: () => void;
  /** Below the date, in the same frame. */
  children?: ReactNode;
}

/** The page's date between its arrows. */
export function DateControl({
  checkinDate,
  openDates,
  onChangeDate,
  openCalendar,
  children,
}: DateControlProps) {
  const heading = useTabHeading("OFFERS");
  const isFramed =
    useKameleoonFeatureFlag(FEATURE_KEYS.HOTEL_DETAIL_CALENDAR_DISPLAY_IMPROVEMENT).value === "on";
  return (
    <CalendarPicker
      variant="full"
      heading={heading}
      isFramed={isFramed}
      currentDate={checkinDate}
      availableDates={openDates}
      onChangeDate={onChangeDate}
      openCalendarSlider={openCalendar}
      style={styles.control}
    >
      {children}
    </CalendarPicker>
  );
}

const styles = StyleSheet.create({ control: { marginHorizontal: 20 } });
