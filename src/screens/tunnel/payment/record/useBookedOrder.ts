import { useIsFocused } from "expo-router";
import { useEffect, useState } from "react";

import { leadOn } from "@/services/navigation/leadOn";

import { useCheckout, useCheckoutState } from "../../checkout/CheckoutProvider";
import { watchHours } from "../../checkout/lapse";
import { openConfirmation } from "../../openConfirmation";
import type { Order } from "./outcome";
import { lookUpAfterScreen, lookUpOrders, usePayment } from "./payments";
import { putInSight } from "./screensInSight";

/**
 * Leads the checkout's guest to the confirmation of what is booked: its own order, also one that was finished under another
 * screen, or an earlier one of the same stay.
 */
export function useBookedOrder(): void {
  const checkout = useCheckout();
  const isFocused = useIsFocused();
  const bookingUuid = useCheckoutState(({ order }) => order?.bookingUuid ?? "");
  const [earlier, setEarlier] = useState<Order>();
  const { booked = earlier } = usePayment(bookingUuid);

  useEffect(() => {
    if (!isFocused) return;
    const { context, checkinDate } = checkout;
    const leave = putInSight({
      getBookingUuid: () => checkout.getState().order?.bookingUuid,
      stay: { hotelId: context.hotel.id, hotelName: context.hotel.name, checkinDate },
      showInstead: setEarlier,
      hours: watchHours(checkout),
    });
    void lookUpOrders();
    return () => {
      leave();
      lookUpAfterScreen();
    };
  }, [checkout, isFocused]);

  useEffect(() => {
    if (!booked || !isFocused) return;
    // Also when an earlier order has booked the stay.
    checkout.release();
    return leadOn(() => openConfirmation(booked));
  }, [checkout, booked, isFocused]);
}
