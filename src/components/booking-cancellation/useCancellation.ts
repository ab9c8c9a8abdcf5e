import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { captureSentryError } from "@/errors/captureSentryError";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { bookingsKey } from "@/queries/bookingsKey";
import { queryClient } from "@/queries/queryClient";
import { detailBookingKey } from "@/queries/useDetailBooking";
import { tunnelBookingKey } from "@/queries/useTunnelBooking";
import { tellFailedChange } from "@/services/bookings/tellFailedChange";
import { tellReplacement } from "@/services/bookings/tellReplacement";

import { cancelOnce, type CancellationReason } from "./cancelOnce";

interface CancellationEnd {
  onCancelled: () => void;
  /** Another booking stands in its place. The guest is told. */
  onReplaced: () => void;
}

/** One cancellation at a time, also when its sheet is closed and opened again meanwhile. */
export function useCancellation(booking: TunnelBookingDTO, { onCancelled, onReplaced }: CancellationEnd) {
  const { bookingUuid } = booking;
  const { isBusy, run } = useOneAtATime();
  const cancel = (reason: CancellationReason, earlier?: unknown): Promise<void> =>
    run(async () => {
      try {
        const outcome = await cancelOnce(bookingUuid, reason, earlier);
        void queryClient.invalidateQueries({ queryKey: bookingsKey });
        if (outcome === "cancelled") {
          onCancelled();
        } else {
          onReplaced();
          // A confirmation in sight gives way to the booking's own page. After a cancellation it closes by itself.
          void queryClient.invalidateQueries({ queryKey: [...tunnelBookingKey, bookingUuid] });
          tellReplacement(booking, "reservation.replaced.title");
        }
        void queryClient.invalidateQueries({ queryKey: [...detailBookingKey, bookingUuid] });
      } catch (error) {
        captureSentryError(error, "Error cancelling booking");
        tellFailedChange(error, () => void cancel(reason, error), "reservation.unclear.cancelled");
      }
    });
  return { isCancelling: isBusy, cancel };
}
