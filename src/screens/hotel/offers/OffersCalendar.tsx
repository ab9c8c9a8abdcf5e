import { HotelCalendarModal } from "@/design-system/calendars/HotelCalendarModal";

import { useHotelStore } from "../store/HotelStoreProvider";

interface OffersCalendarProps {
  /** The page's date, "yyyy-MM-dd". */
  checkinDate: string;
  openDates: string[] | undefined;
  onChangeDate: (date: string) => void;
}

/** The page's calendar, while it is open. It can lie over an offer's details. */
export function OffersCalendar({ checkinDate, openDates, onChangeDate }: OffersCalendarProps) {
  const isOpen = useHotelStore((state) => state.isCalendarOpen);
  const days = useHotelStore((state) => state.calendarDays);
  const showCalendar = useHotelStore((state) => state.showCalendar);
  return (
    <HotelCalendarModal
      isVisible={isOpen}
      enabledDates={days ?? openDates}
      currentDate={checkinDate}
      onChangeDate={onChangeDate}
      onClose={() => showCalendar(false)}
    />
  );
}
