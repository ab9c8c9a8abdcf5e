import { Redirect, useFocusEffect, useRouter, type Href } from "expo-router";
import { useCallback, useRef } from "react";

import { closeScreen } from "@/services/navigation/closeScreen";
import { leadOn } from "@/services/navigation/leadOn";

import { useIsOverScreen } from "./useIsOverScreen";

const pageOf = (bookingUuid: string): Href => ({ pathname: "/reservation/details", params: { bookingUuid } });

/** In place of a confirmation: the booking's own page, which says how it stands. */
export function ToBooking({ bookingUuid }: { bookingUuid: string }) {
  return useIsOverScreen() ? (
    <OverScreen bookingUuid={bookingUuid} />
  ) : (
    <Redirect href={pageOf(bookingUuid)} />
  );
}

/** A redirect would take a checkout away that lies beneath. This one stays until the guest comes back, and closes then. */
function OverScreen({ bookingUuid }: { bookingUuid: string }) {
  const router = useRouter();
  const hasLedOn = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (hasLedOn.current) return leadOn(closeScreen);
      hasLedOn.current = true;
      router.push(pageOf(bookingUuid));
    }, [bookingUuid, router]),
  );
  return null;
}
