import { updateBookingAnonymized } from "@/api/bookings/updateBookingAnonymized";
import { isSureRefusal } from "@/errors/getFailureKind";
import { READINGS_AFTER_FAILURE, readUntil } from "@/queries/readOutcome";

interface Listed {
  bookingUuid: string;
}

/**
 * Takes a past booking out of the guest's list. A failure may only mean that the answer was lost, or is still to come: the
 * list, loaded anew, tells. Rejects when the booking is still in it, or nobody can tell.
 */
export async function removeBooking(
  bookingUuid: string,
  reloadList: () => Promise<readonly Listed[] | undefined>,
): Promise<void> {
  try {
    await updateBookingAnonymized({ bookingUuid });
  } catch (error) {
    const isGone = (listed: readonly Listed[] | undefined) =>
      listed?.every((booking) => booking.bookingUuid !== bookingUuid) === true;
    const readings = isSureRefusal(error) ? 1 : READINGS_AFTER_FAILURE;
    if (!isGone(await readUntil(reloadList, isGone, readings))) throw error;
  }
}
