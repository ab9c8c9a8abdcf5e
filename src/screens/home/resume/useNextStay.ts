import { useEffect, useSyncExternalStore } from "react";

import { subscribeToClock } from "@/design-system/calendars/useToday";
import { useOnNewDay, useReloadOnReturn } from "@/hooks";
import { safely } from "@/platform/safely";
import { useUserBookings } from "@/queries";
import { bookingCheckoutIso } from "@/services/bookings/stayHours";
import { useAuthStore } from "@/stores/useAuthStore";
import { getAuthOwnerKey, useResumeSearchStore } from "@/stores/useResumeSearchStore";

import { findNextStay } from "./findNextStay";

/** The hotel, or another of the guest's devices, may have changed a stay meanwhile. */
const FRESH_MS = 5 * 60_000;

/**
 * The signed-in guest's next stay; until it is over, no hotel left in the checkout is kept. A load that fails says
 * nothing of it: what was known stays, and the next look at the page asks again.
 */
export function useNextStay() {
  const isLoggedIn = useAuthStore((state) => state.isLoggedIn);
  const stays = useUserBookings("future");
  const { bookings, dataUpdatedAt, isFetched, refetch } = stays;
  const nextStay = useSyncExternalStore(subscribeToClock, () =>
    isLoggedIn ? findNextStay(bookings, dataUpdatedAt, Date.now()) : undefined,
  );

  useReloadOnReturn(stays, FRESH_MS);
  useOnNewDay(() => {
    if (isLoggedIn) void refetch({ cancelRefetch: false });
  });

  const isKnown = isLoggedIn && bookings !== undefined;
  useEffect(() => {
    if (!isKnown) return;
    void safely("Blocking the resume list", () => {
      const block = nextStay && {
        bookingUuid: nextStay.bookingUuid,
        blockedUntil: bookingCheckoutIso(nextStay),
      };
      const { ensureOwner, setUpcomingBlock } = useResumeSearchStore.getState();
      // The list may still be another guest's, whose stay is dropped with it: this one must come after.
      ensureOwner(getAuthOwnerKey(useAuthStore.getState()));
      setUpcomingBlock(block ?? null);
    });
  }, [isKnown, nextStay]);

  return { nextStay, isSettled: !isLoggedIn || isFetched };
}
