import { updateBookingAnonymized } from "@/api/bookings/updateBookingAnonymized";
import { readAfterFailure, sendChange, UNTIL_ASKED_AGAIN } from "@/queries/readAfterFailure";

interface Listed {
  bookingUuid: string;
}

/**
 * Takes a past booking out of the guest's list. A failure may only mean that the answer was lost, or is still to come: the
 * list, loaded anew, tells. Rejects when the booking is still in it, or nobody can tell.
 */
export async function removeBooking(
  bookingUuid: string,
  reloadList: () => Promise<readonly Listed[]>,
): Promise<void> {
  try {
    await sendChange(() => updateBookingAnonymized({ bookingUuid }), UNTIL_ASKED_AGAIN);
  } catch (error) {
    const isGone = (listed: readonly Listed[]) =>
      listed.every((booking) => booking.bookingUuid !== bookingUuid);
    const listed = await readAfterFailure(error, reloadList, isGone).catch(() => undefined);
    if (!listed || !isGone(listed)) throw error;
  }
}
