import { format } from "date-fns";

import { FEATURE_KEYS } from "@/analytics/experiments/featureKeys";
import { useKameleoonFeatureFlag } from "@/analytics/experiments/useKameleoonFeatureFlag";
import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import { TIME_FORMAT, todayISODate } from "@/i18n/dates";
import { locales } from "@/platform/locales";
import { useFavorites } from "@/services/favorites/useFavorites";
import { useLanguage } from "@/services/language/useLanguage";
import { useIsPricesIncludeAllTaxesUs } from "@/services/prices/allTaxes";
import { getShownPrice, type ShownPrice } from "@/services/prices/shownPrice";
import { getSlots } from "@/services/search/stayDurations";
import { useGeolocationStore } from "@/stores/useGeolocationStore";
import { useMapPOI } from "@/stores/useMapPOI";

import { getDistanceText } from "./distanceText";
import { getLastSimulatedBookingDateForHotel } from "./simulatedBookings";
import { isInSlot } from "./slotTimes";

/** What a card shows beside its hotel's record; plain values, so that only a card that they change is drawn again. */
export interface HotelCardValues {
  isFavorite: boolean;
  /** Nothing where the hotel has none. */
  price?: ShownPrice;
  /** How far the hotel is, in words. */
  distance?: string;
  /** Photos in the order of their appeal, a test. */
  arePhotosSorted: boolean;
  /** Where the guest is to be told that a room is free right now: the places of its slots among the hotel's, as "0,2". */
  slotsFreeNow?: string;
  /** How long ago the hotel was last booked, in words. */
  lastBooking?: string;
}

/**
 * Called once by a list of hotel cards: gives the function that says what each card shows. The time counts at each call
 * of that function.
 */
export function useHotelCardValues(
  checkinDate: string | undefined,
): (hotel: HotelCardDTO) => HotelCardValues {
  const { favoriteHotelIds } = useFavorites();
  const { lang } = useLanguage();
  const poi = useMapPOI((state) => state.currentPOI);
  const device = useGeolocationStore((state) => state.geolocation);
  const areAllTaxesWanted = useIsPricesIncludeAllTaxesUs();
  const arePhotosSorted = useKameleoonFeatureFlag(FEATURE_KEYS.IMAGE_SORTING_TAGS).value === "on";
  const hasInstantCheckin = useKameleoonFeatureFlag(FEATURE_KEYS.SEARCH_INSTANT_CHECKIN).value === "on";

  return (hotel) => {
    const now = new Date();
    const slots =
      hasInstantCheckin && checkinDate === todayISODate()
        ? getSlots(hotel.offerAvailabilities?.timeslots)
        : [];
    const slotsFreeNow = slots.flatMap((slot, index) =>
      isInSlot(slot, format(now, TIME_FORMAT)) ? index : [],
    );
    return {
      isFavorite: favoriteHotelIds.includes(hotel.id),
      price: getShownPrice(hotel, areAllTaxesWanted),
      distance: getDistanceText(hotel.position, { poi, device, country: locales.country() }),
      arePhotosSorted,
      slotsFreeNow: slotsFreeNow.join(",") || undefined,
      lastBooking: getLastSimulatedBookingDateForHotel(hotel.id, lang, now),
    };
  };
}
