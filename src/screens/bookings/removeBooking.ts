import { updateBookingAnonymized } from "@/api/bookings/updateBookingAnonymized";

interface Listed {
  bookingUuid: string;
}

/**
 * Takes a past booking out of the guest's list. A failure may only mean that the answer was lost: the list, loaded anew,
 * tells. Rejects when the booking is still in it, or nobody can tell.
 */
export async function removeBooking(
  bookingUuid: string,
  reloadList: () => Promise<readonly Listed[] | undefined>,
): Promise<void> {
  try {
    await updateBookingAnonymized({ bookingUuid });
  } catch (error) {
    const listed = await reloadList();
    if (!listed || listed.some((booking) => booking.bookingUuid === bookingUuid)) throw error;
  }
}
