import { useNavigation, useRouter } from "expo-router";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { ParentOfferType } from "@/api/schemas/enums";
import { captureSentryError } from "@/errors/captureSentryError";
import { useOneAtATime } from "@/hooks";
import { queryClient } from "@/queries";
import { bookingsKey } from "@/queries/bookingsKey";
import { detailBookingKey } from "@/queries/useDetailBooking";
import { keepConfirmation, toSeen } from "@/services/bookings/confirmations";
import { tellReplacement } from "@/services/bookings/tellReplacement";
import { tellGeneralFailure } from "@/services/tellGeneralFailure";

import { moveBooking } from "./moveBooking";

/** Moves a booking and shows the new one, unless the guest has gone elsewhere meanwhile. */
export function useChangeOfDate(booking: TunnelBookingDTO, offerType: ParentOfferType, onDone: () => void) {
  const { bookingUuid } = booking;
  const navigation = useNavigation();
  const router = useRouter();
  const { isBusy, run } = useOneAtATime();

  const move = (changeDate: string) =>
    run(async () => {
      try {
        const moved = await moveBooking(bookingUuid, changeDate);
        void queryClient.invalidateQueries({ queryKey: bookingsKey });
        void queryClient.invalidateQueries({ queryKey: [...detailBookingKey, bookingUuid] });
        if (typeof moved === "string") {
          tellReplacement(booking, `reservation.${moved}.title`);
        } else if (navigation.isFocused()) {
          keepConfirmation(moved.bookingUuid, { isChangeOfDate: true, seen: toSeen(moved) });
          const params = { bookingUuid: moved.bookingUuid, offerType, shouldSkipReviewPrompt: "true" };
          router.navigate({ pathname: "/(tunnel)/confirm", params });
        }
      } catch (error) {
        captureSentryError(error, "Error while changing booking date");
        tellGeneralFailure(error);
      }
      onDone();
    });

  return { isMoving: isBusy, move };
}
