import { HotelCalendarModal } from "@/design-system/calendars/HotelCalendarModal";

import { useHotelStore } from "../store/HotelStoreProvider";
import { useOpenDates } from "./useOpenDates";

interface OffersCalendarProps {
  hotelId: number;
  /** The page's date, "yyyy-MM-dd". */
  checkinDate: string;
  openDates: string[] | undefined;
  onChangeDate: (date: string) => void;
}

/** The page's calendar, while it is open. It can lie over an offer's details. */
export function OffersCalendar({ hotelId, checkinDate, openDates, onChangeDate }: OffersCalendarProps) {
  const isOpen = useHotelStore((state) => state.isCalendarOpen);
  const offerId = useHotelStore((state) => state.calendarOffer);
  const offerDates = useOpenDates(hotelId, offerId, isOpen && offerId !== undefined);
  const showCalendar = useHotelStore((state) => state.showCalendar);
  return (
    <HotelCalendarModal
      isVisible={isOpen}
      enabledDates={(offerId && offerDates) || openDates}
      currentDate={checkinDate}
      onChangeDate={onChangeDate}
      onClose={() => showCalendar(false)}
    />
  );
}
