/**
 * What becomes of an order concerns the offer that it was made of, also once its guest has left the checkout: hotel page and
 * lock screen promise nothing that is gone or booked.
 */
import { getBooking } from "@/api/bookings/getBooking";
import { safely } from "@/platform/safely";
import { endAbandonedCartActivity, getAbandonedCart } from "@/services/abandoned-cart/cartActivity";
import { isOfferLost } from "@/services/offers/isOfferLost";

interface HeldOffer {
  /** Something was refused to its order. */
  withdraw: (error: unknown) => void;
  /** It is booked, or its hours are over. */
  release: () => void;
}

/** By booking, for as long as the app runs. */
const offers = new Map<string, HeldOffer>();

/** Of an earlier launch nothing but the order is known, whose booking names the offer. */
const endCountdown = (bookingUuid: string): void =>
  void safely("countdown of an earlier order", async () => {
    if (await getAbandonedCart())
      await endAbandonedCartActivity(await getBooking({ bookingUUID: bookingUuid }));
  });

export const heldOffers = {
  keep: (bookingUuid: string, offer: HeldOffer): void => void offers.set(bookingUuid, offer),

  withdraw(bookingUuid: string, error: unknown): void {
    const offer = offers.get(bookingUuid);
    if (offer) offer.withdraw(error);
    else if (isOfferLost(error)) endCountdown(bookingUuid);
  },

  release(bookingUuid: string): void {
    const offer = offers.get(bookingUuid);
    if (offer) offer.release();
    else endCountdown(bookingUuid);
  },
};
