import type { ReactNode } from "react";

import { logHotelPageCalendar } from "@/analytics/events/catalogue";
import { FEATURE_KEYS } from "@/analytics/experiments/featureKeys";
import { CalendarPicker } from "@/design-system/calendars/CalendarPicker";
import { HotelCalendarModal } from "@/design-system/calendars/HotelCalendarModal";
import { useDisclosure, useKameleoonFeatureFlag } from "@/hooks";

interface DateControlProps {
  /** "yyyy-MM-dd" */
  checkinDate: string;
  openDates: string[] | undefined;
  onChangeDate: (date: string) => void;
  /** Below the date, in the same frame. */
  children?: ReactNode;
}

/** The page's date between its arrows, and the calendar behind it. */
export function DateControl({ checkinDate, openDates, onChangeDate, children }: DateControlProps) {
  const isFramed =
    useKameleoonFeatureFlag(FEATURE_KEYS.HOTEL_DETAIL_CALENDAR_DISPLAY_IMPROVEMENT).value === "on";
  const calendar = useDisclosure();
  return (
    <>
      <CalendarPicker
        variant="full"
        isFramed={isFramed}
        currentDate={checkinDate}
        availableDates={openDates}
        onChangeDate={onChangeDate}
        openCalendarSlider={() => {
          logHotelPageCalendar();
          calendar.open();
        }}
        style={{ marginHorizontal: 20 }}
      >
        {children}
      </CalendarPicker>
      <HotelCalendarModal
        isVisible={calendar.isOpen}
        enabledDates={openDates}
        currentDate={checkinDate}
        onChangeDate={(date) => {
          calendar.close();
          onChangeDate(date);
        }}
        onClose={calendar.close}
      />
    </>
  );
}
