import { addYears } from "date-fns";

import { useGuestSettings } from "@/design-system/guestSettings";
import { DSModalCustom } from "@/design-system/modals/DSModalCustom";
import { parseISODate, toISODate } from "@/i18n/dates";
import { useIntl } from "@/i18n/intl";

import { MonthCalendarList } from "./MonthCalendarList";
import { useToday } from "./useToday";

interface HotelCalendarModalProps {
  isVisible: boolean;
  /** Without it every day from today on can be chosen. */
  enabledDates?: readonly string[];
  currentDate?: string;
  /** Only reports the choice; the owner hides the modal. */
  onChangeDate: (day: string) => void;
  onClose: () => void;
  onEventClose?: () => void;
}

export function HotelCalendarModal({
  isVisible,
  enabledDates,
  currentDate,
  onChangeDate,
  onClose,
  onEventClose,
}: HotelCalendarModalProps) {
  const { language } = useGuestSettings();
  const today = useToday();
  return (
    <DSModalCustom
      label={useIntl().formatMessage({ id: "common.calendar.title" })}
      mode="full"
      isVisible={isVisible}
      onClose={onClose}
      onEventClose={onEventClose}
    >
      <MonthCalendarList
        enabledDates={enabledDates}
        onChangeDate={onChangeDate}
        selectedDate={currentDate}
        lang={language}
        minDate={today}
        maxDate={toISODate(addYears(parseISODate(today), 2))}
      />
    </DSModalCustom>
  );
}
