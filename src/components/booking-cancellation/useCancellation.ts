import { useRef, useState } from "react";

import { captureSentryError } from "@/errors/captureSentryError";
import { bookingsKey } from "@/queries/bookingsKey";
import { queryClient } from "@/queries/queryClient";
import { detailBookingKey } from "@/queries/useDetailBooking";
import { tellGeneralFailure } from "@/services/tellGeneralFailure";

import { cancelOnce, type CancellationReason } from "./cancelOnce";

/** One cancellation at a time, also when its sheet is closed and opened again meanwhile. */
export function useCancellation(bookingUuid: string, onCancelled: () => void) {
  const [isCancelling, setCancelling] = useState(false);
  const isUnderWay = useRef(false);

  async function cancel(reason: CancellationReason): Promise<void> {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setCancelling(true);
    try {
      await cancelOnce(bookingUuid, reason);
      void queryClient.invalidateQueries({ queryKey: bookingsKey });
      onCancelled();
      void queryClient.invalidateQueries({ queryKey: [...detailBookingKey, bookingUuid] });
    } catch (error) {
      captureSentryError(error, "Error cancelling booking");
      tellGeneralFailure(error);
    } finally {
      isUnderWay.current = false;
      setCancelling(false);
    }
  }

  return { isCancelling, cancel };
}
