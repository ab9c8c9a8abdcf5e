import { logTunnelConfirmationView } from "@/analytics/events/catalogue";
import { GOALS_IDS, trackKameleoon } from "@/analytics/experiments/goals";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { getPriceAsNumber } from "@/i18n/money";
import { safely } from "@/platform/safely";
import { storeReview } from "@/platform/store-review";
import { queryClient } from "@/queries";
import { bookingsKey } from "@/queries/bookingsKey";
import { endAbandonedCartActivity } from "@/services/abandoned-cart/cartActivity";
import { findConfirmation, keepConfirmation, toSeen } from "@/services/bookings/confirmations";
import { useUserStore } from "@/stores/useUserStore";

import { getArrivalSteps, type Arrival, type ArrivalStep } from "./arrivalSteps";
import { endResumeList } from "./endResumeList";
import { tellPurchase } from "./tellPurchase";

const REVIEW_DELAY_MS = 3000;

/** A step may return what ends it when the guest leaves. */
const RUN: Record<ArrivalStep, (booking: TunnelBookingDTO, isBoughtHere: boolean) => (() => void) | void> = {
  reloadBookings: () => void queryClient.invalidateQueries({ queryKey: bookingsKey }),
  endCountdown: (booking) => void endAbandonedCartActivity(booking),
  rememberBooker: () => useUserStore.getState().sethasJustMadeReservation(true),
  tellGoal: ({ breakdown }) =>
    trackKameleoon(GOALS_IDS.PURCHASE, getPriceAsNumber(breakdown.totalInEuro.customerPrice)),
  endResumeList,
  askForReview() {
    const timer = setTimeout(() => void storeReview.request(), REVIEW_DELAY_MS);
    return () => clearTimeout(timer);
  },
  tellPurchase,
  tellView: logTunnelConfirmationView,
};

/** Does what a booking that stands leads to. Returns what ends it when the guest leaves. */
export function arrive(booking: TunnelBookingDTO, arrival: Omit<Arrival, "isTold">): () => void {
  const { bookingUuid } = booking;
  const known = findConfirmation(bookingUuid);
  const steps = getArrivalSteps({ ...arrival, isTold: !!known?.isTold });
  // First, so that nothing that fails on the way is told again.
  keepConfirmation(bookingUuid, { isTold: true, seen: toSeen(booking) });
  const ends: (() => void)[] = [];
  for (const step of steps) {
    // A record with a gap costs one step, never the page.
    void safely(`confirmation: ${step}`, () => {
      const end = RUN[step](booking, !!known);
      if (end) ends.push(end);
    });
  }
  return () => ends.forEach((end) => end());
}
