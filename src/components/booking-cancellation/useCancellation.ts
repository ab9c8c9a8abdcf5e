import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { getCancellationLine } from "@/components/price-breakdown/cancellationLine";
import { readClockAtHotel, useTimezoneAtHotel } from "@/components/price-breakdown/useClockAtHotel";
import { captureSentryError } from "@/errors/captureSentryError";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { intlShape } from "@/i18n/intl";
import { bookingsKey } from "@/queries/bookingsKey";
import { queryClient } from "@/queries/queryClient";
import { detailBookingKey } from "@/queries/useDetailBooking";
import { tunnelBookingKey } from "@/queries/useTunnelBooking";
import { rememberGuest } from "@/services/auth/session";
import { tellFailedChange, tellUnchanged } from "@/services/bookings/tellFailedChange";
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
  const timezone = useTimezoneAtHotel(booking);
  const { isBusy, run } = useOneAtATime();

  /** What the form says of a booking by now: free cancellation ends at a certain hour. */
  const readTerms = (current: TunnelBookingDTO) =>
    getCancellationLine(current, intlShape, readClockAtHotel(timezone))?.text;

  /** @param terms what the guest has read in the form */
  const cancel = (reason: CancellationReason, terms: string | undefined, earlier?: unknown): Promise<void> =>
    run(async () => {
      const isSameGuest = rememberGuest();
      const isAgreed = (current: TunnelBookingDTO) => readTerms(current) === terms;
      // The question whether they are sure lay over the form.
      if (!earlier && !isAgreed(booking)) return tellUnchanged(booking, readTerms(booking));
      try {
        const outcome = await cancelOnce(bookingUuid, reason, { earlier, isAgreed });
        void queryClient.invalidateQueries({ queryKey: bookingsKey });
        if (!isSameGuest()) return;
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
        if (!isSameGuest()) return;
        tellFailedChange(error, {
          booking,
          checkAgain: () => void cancel(reason, terms, error),
          title: "reservation.unclear.cancelled",
          news: isAgreed(booking) ? undefined : readTerms(booking),
        });
      }
    });
  return { isCancelling: isBusy, cancel };
}
