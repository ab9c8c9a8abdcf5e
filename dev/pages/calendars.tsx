import { addDays } from "date-fns";
import { useState } from "react";
import { View } from "react-native";

import { CalendarPicker } from "@/design-system/calendars/CalendarPicker";
import { HotelCalendarModal } from "@/design-system/calendars/HotelCalendarModal";
import { MonthCalendarList } from "@/design-system/calendars/MonthCalendarList";
import { GuestSettingsProvider, useGuestSettings } from "@/design-system/guestSettings";
import { DSText } from "@/design-system/text/DSText";
import { toISODate } from "@/i18n/dates";

import { Example } from "../kit/Example";

export const title = "Calendars";

const FIRST_WEEKDAYS = [
  ["Monday", 1],
  ["Sunday", 0],
] as const;

/** Open on two days of three. */
function openDays(): string[] {
  const now = new Date();
  return Array.from({ length: 60 }, (_, index) => toISODate(addDays(now, index))).filter(
    (_, index) => index % 3 !== 1,
  );
}

export default function CalendarsPage() {
  const [enabledDates] = useState(openDays);
  const [day, setDay] = useState<string | undefined>(enabledDates[2]);
  const [isOpen, setOpen] = useState(false);
  const guest = useGuestSettings();
  const picker = { currentDate: day, onChangeDate: setDay, openCalendarSlider: () => setOpen(true) };

  return (
    <>
      <Example title="CalendarPicker" background="shadowBlack10">
        <CalendarPicker {...picker} style={{ backgroundColor: "transparent" }} />
      </Example>
      <Example title="Full, with content">
        <CalendarPicker {...picker} variant="full" availableDates={enabledDates}>
          <DSText typo="body3_neutral">What is free on that day</DSText>
        </CalendarPicker>
      </Example>
      <Example title="No day yet">
        <CalendarPicker theme="lightOutlined" openCalendarSlider={() => setOpen(true)} />
      </Example>
      {FIRST_WEEKDAYS.map(([name, firstWeekday]) => (
        <Example key={name} title={`MonthCalendarList from ${name} on`}>
          <GuestSettingsProvider value={{ ...guest, firstWeekday }}>
            <View style={{ height: 480 }}>
              <MonthCalendarList
                selectedDate={day}
                enabledDates={enabledDates}
                minDate={enabledDates[0]!}
                maxDate={enabledDates.at(-1)!}
                onChangeDate={setDay}
                lang={guest.language}
              />
            </View>
          </GuestSettingsProvider>
        </Example>
      ))}
      <HotelCalendarModal
        isVisible={isOpen}
        enabledDates={enabledDates}
        currentDate={day}
        onClose={() => setOpen(false)}
        onChangeDate={(chosen) => {
          setDay(chosen);
          setOpen(false);
        }}
      />
    </>
  );
}
