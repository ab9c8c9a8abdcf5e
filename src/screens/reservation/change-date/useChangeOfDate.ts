import { useNavigation, useRouter } from "expo-router";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { ParentOfferType } from "@/api/schemas/enums";
import { closeLayers } from "@/design-system/modals/layerStack";
import { captureSentryError } from "@/errors/captureSentryError";
import { useOneAtATime } from "@/hooks";
import { queryClient } from "@/queries";
import { bookingsKey } from "@/queries/bookingsKey";
import { detailBookingKey } from "@/queries/useDetailBooking";
import { rememberGuest } from "@/services/auth/session";
import { isOutdated, isUnclear } from "@/services/bookings/changeBooking";
import { keepConfirmation, toSeen } from "@/services/bookings/confirmations";
import { tellFailedChange } from "@/services/bookings/tellFailedChange";
import { tellReplacement } from "@/services/bookings/tellReplacement";

import { moveBooking } from "./moveBooking";

/** Moves a booking and shows the new one; who has gone elsewhere meanwhile is told of it there. */
export function useChangeOfDate(booking: TunnelBookingDTO, offerType: ParentOfferType, onDone: () => void) {
  const { bookingUuid } = booking;
  const navigation = useNavigation();
  const router = useRouter();
  const { isBusy, run } = useOneAtATime();

  const move = (changeDate: string, earlier?: unknown): Promise<void> =>
    run(async () => {
      const isSameGuest = rememberGuest();
      try {
        const moved = await moveBooking(bookingUuid, changeDate, earlier);
        void queryClient.invalidateQueries({ queryKey: bookingsKey });
        void queryClient.invalidateQueries({ queryKey: [...detailBookingKey, bookingUuid] });
        if (!isSameGuest()) return;
        if (typeof moved === "string") {
          tellReplacement(booking, `reservation.${moved}.title`);
        } else if (navigation.isFocused()) {
          keepConfirmation(moved.bookingUuid, { isChangeOfDate: true, seen: toSeen(moved) });
          const params = { bookingUuid: moved.bookingUuid, offerType, shouldSkipReviewPrompt: "true" };
          // Another sheet may have been opened while the answer was awaited.
          closeLayers();
          router.navigate({ pathname: "/(tunnel)/confirm", params });
        } else {
          tellReplacement(booking, "reservation.moved.title");
        }
      } catch (error) {
        captureSentryError(error, "Error while changing booking date");
        if (!isSameGuest()) return;
        tellFailedChange(error, { booking, checkAgain: () => void move(changeDate, error) });
        // The sheet stays, and shows when it is checked again; afterwards the guest can still choose.
        if (isUnclear(error) || isOutdated(error)) return;
      }
      onDone();
    });

  return { isMoving: isBusy, move };
}
