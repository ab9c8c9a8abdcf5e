import { router } from "expo-router";
import { useState } from "react";

import { logReservationsLoggedInConsult } from "@/analytics/events/catalogue";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { BOOKING_STATUS_TRANSALITONS } from "@/constants/bookingMarkings";
import { formatTime } from "@/i18n/times";
import { productAnalytics } from "@/platform/product-analytics";
import { onceASecond } from "@/services/links/onceASecond";

interface BookingToOpen {
  booking: TunnelBookingDTO;
  /** What was pressed. */
  origin: "card" | "cancel_button" | "modify_button";
}

/** Opens a booking's page from the lists, once for a double tap on any of their cards. */
export function useOpenBooking() {
  return useState(() => onceASecond(openBooking))[0];
}

function openBooking({ booking, origin }: BookingToOpen): void {
  const { bookingUuid, bookingReference, checkinDate, marking, offer } = booking;
  const status = BOOKING_STATUS_TRANSALITONS[marking];
  const slot = offer?.timeslot;
  const timeText = (time: { hour: number; minute: number } | undefined) =>
    time ? formatTime(`${time.hour}:${time.minute}`) : "";
  logReservationsLoggedInConsult({
    bookingNumber: bookingUuid,
    reservationStatus: status,
    bookingDate: checkinDate,
    checkinTime: timeText(slot?.start),
    checkoutTime: timeText(slot?.end),
  });
  productAnalytics.track("bookings__booking_card_click", { bookingRef: bookingReference, status, origin });
  const params = { bookingUuid, ...(origin === "cancel_button" && { isCancel: "true" }) };
  router.navigate({ pathname: "/reservation/details", params });
}
