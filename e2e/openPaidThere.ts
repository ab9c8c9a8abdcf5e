import type { TunnelBookingDTO } from "@/api/schemas/booking";

import { someOffer } from "../backend/testing/someOffer";
import { bookStay } from "./bookStay";
import type { Journey } from "./journey";

/** The page of a room that is paid for at the hotel, which sells extras: whatever can be changed, can be there. */
export async function openPaidThere(it: Journey): Promise<TunnelBookingDTO> {
  const offer = someOffer({
    now: it.now(),
    hotel: ({ feesCollector, isOnRequest, addonCategories }) =>
      !feesCollector && !isOnRequest && addonCategories.length > 2,
    policy: ({ paymentType }) => paymentType === "at-the-hotel",
  });
  const booking = await bookStay(it, offer);
  await it.open(`/reservation/details?bookingUuid=${booking.bookingUuid}`);
  return booking;
}
