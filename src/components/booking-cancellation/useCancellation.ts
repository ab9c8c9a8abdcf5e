import { captureSentryError } from "@/errors/captureSentryError";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { bookingsKey } from "@/queries/bookingsKey";
import { queryClient } from "@/queries/queryClient";
import { detailBookingKey } from "@/queries/useDetailBooking";
import { tellGeneralFailure } from "@/services/tellGeneralFailure";

import { cancelOnce, type CancellationReason } from "./cancelOnce";

/** One cancellation at a time, also when its sheet is closed and opened again meanwhile. */
export function useCancellation(bookingUuid: string, onCancelled: () => void) {
  const { isBusy, run } = useOneAtATime();
  const cancel = (reason: CancellationReason) =>
    run(async () => {
      try {
        await cancelOnce(bookingUuid, reason);
        void queryClient.invalidateQueries({ queryKey: bookingsKey });
        onCancelled();
        void queryClient.invalidateQueries({ queryKey: [...detailBookingKey, bookingUuid] });
      } catch (error) {
        captureSentryError(error, "Error cancelling booking");
        tellGeneralFailure(error);
      }
    });
  return { isCancelling: isBusy, cancel };
}
