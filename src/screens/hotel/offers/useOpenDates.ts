import { useEffect, useEffectEvent } from "react";

import type { ListHotelAvailabilitiesOutput } from "@/api/schemas/hotelPage";
import { useCurrency, useLanguage } from "@/hooks";
import { useHotelAvailabilities } from "@/queries";
import { isBookable } from "@/services/offers/isBookable";

import { useHotelStore } from "../store/HotelStoreProvider";

const toBookableDates = (calendar: ListHotelAvailabilitiesOutput): string[] =>
  Object.entries(calendar)
    .filter(([, day]) => isBookable(typeof day === "string" ? day : day?.status))
    .map(([date]) => date);

/**
 * The dates that the calendars let a guest choose: the hotel's, or those of one of its offers. Until they are known there is
 * nothing to leave out.
 */
export function useOpenDates(hotelId: number, offerId?: string, isWanted = true): string[] | undefined {
  const { lang } = useLanguage();
  const { currency } = useCurrency();
  const { data } = useHotelAvailabilities(hotelId, offerId, lang, currency, {
    enabled: isWanted,
    meta: { errorMessage: "Error while fetching hotel availabilities" },
  });
  return data && toBookableDates(data);
}

/** A page that opens on a date before the hotel's first open one moves on to it by itself. */
export function useFirstOpenDate(checkinDate: string, onChangeDate: (date: string) => void): void {
  const firstDate = useHotelStore((state) => state.defaultAvailabilities?.[0]);
  const moveOn = useEffectEvent(() => {
    if (firstDate && firstDate > checkinDate) onChangeDate(firstDate);
  });
  useEffect(() => moveOn(), [firstDate]);
}
