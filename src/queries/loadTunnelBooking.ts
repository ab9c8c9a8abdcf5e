import { canBookOffer } from "@/api/bookings/canBookOffer";
import { getBooking } from "@/api/bookings/getBooking";
import type { OfferChoice } from "@/api/bookings/offerChoice";
import { getTemporaryOrder2 } from "@/api/orders/getTemporaryOrder2";
import type { TunnelBookingDTO } from "@/api/schemas/booking";

export type TunnelBookingInput = Partial<OfferChoice> & {
  bookingUUID?: string;
  /** A rate plan's id. */
  offerId?: string;
};

/** Fails when the offer can't be booked any more, unless the booking has gone beyond that. */
export async function loadTunnelBooking(input: TunnelBookingInput): Promise<TunnelBookingDTO> {
  const { bookingUUID, offerId, checkinDate, ratePlanPolicyUuid, quantity, addons } = input;
  const choice = { ratePlanPolicyUuid, quantity, addons };

  if (bookingUUID) {
    const booking = await getBooking({ bookingUUID });
    if (booking.marking === "in-progress") {
      await canBookOffer({
        offerId: booking.offer.id,
        params: { checkinDate: booking.checkinDate, ...choice },
      });
    }
    return booking;
  }

  if (!offerId || !checkinDate || !ratePlanPolicyUuid) throw new Error("booking not found");
  await canBookOffer({ offerId, params: { checkinDate, ...choice } });
  return getTemporaryOrder2({ params: { ratePlanUuid: offerId, checkinDate, ...choice } });
}
