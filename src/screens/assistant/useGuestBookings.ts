import { useEffect, useState } from "react";

import { useAuth, useLanguage } from "@/hooks";
import { useRecentBookings } from "@/queries";

const LONGEST_WAIT_MS = 4000;

/** The guest's bookings, and whether the page may be loaded: it learns of them only while it loads, but won't wait long. */
export function useGuestBookings() {
  const { lang } = useLanguage();
  const { isLoggedIn, userData } = useAuth();
  const { bookings, isFetched } = useRecentBookings(lang, isLoggedIn ? userData?.tokenBase64 : undefined);
  const [isReady, setReady] = useState(!isLoggedIn);

  useEffect(() => {
    if (!isLoggedIn) return;
    const timer = setTimeout(() => setReady(true), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, [isLoggedIn]);

  // Once shown the page stays, whatever is loaded anew: a conversation may be under way.
  if (!isReady && (!isLoggedIn || isFetched)) setReady(true);

  return { bookings, isReady };
}
