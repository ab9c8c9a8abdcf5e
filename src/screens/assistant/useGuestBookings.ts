import { useState } from "react";

import { useHasSettled } from "@/design-system/modals/useHasSettled";
import { useAuth, useLanguage } from "@/hooks";
import { useRecentBookings } from "@/queries";

const LONGEST_WAIT_MS = 4000;

/** The guest's bookings, and whether the page may be loaded: it learns of them only while it loads, but won't wait long. */
export function useGuestBookings() {
  const { lang } = useLanguage();
  const { isLoggedIn, userData } = useAuth();
  const { bookings, isFetched } = useRecentBookings(lang, isLoggedIn ? userData?.tokenBase64 : undefined);
  const isOverdue = useHasSettled(isLoggedIn, LONGEST_WAIT_MS);
  const [isReady, setReady] = useState(!isLoggedIn);

  // Once shown the page stays, whatever is loaded anew: a conversation may be under way.
  if (!isReady && (!isLoggedIn || isFetched || isOverdue)) setReady(true);

  return { bookings, isReady };
}
