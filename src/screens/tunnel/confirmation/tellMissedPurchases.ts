import { getBooking } from "@/api/bookings/getBooking";
import { getStanding } from "@/constants/bookingMarkings";
import { isSureRefusal } from "@/errors/getFailureKind";
import { keepConfirmation, listUntold } from "@/services/bookings/confirmations";

import { lookUpOrders } from "../payment/record/payments";
import { arrive } from "./arrive";

/** Makes up for confirmations that could never be loaded. What can't be read now waits for the next time. */
export async function tellMissedPurchases(): Promise<void> {
  await lookUpOrders({ isBack: true });
  for (const { bookingUuid, isChangeOfDate } of listUntold(Date.now())) {
    try {
      const booking = await getBooking({ bookingUUID: bookingUuid });
      const standing = getStanding(booking.marking);
      if (standing === "booked") arrive(booking, { isChangeOfDate, occasion: "services" });
      // It was never bought, or is no more: there is nothing to tell.
      if (standing === "over") keepConfirmation(bookingUuid, { isTold: true });
    } catch (error) {
      if (isSureRefusal(error)) keepConfirmation(bookingUuid, { isTold: true });
    }
  }
}
