import { router } from "expo-router";

import type { ParentOfferType } from "@/api/schemas/enums";
import { hasPayment, hasSMSAuthentication } from "@/constants/bookingMarkings";
import { keepConfirmation, toSeen } from "@/services/bookings/confirmations";
import { useTunnelStore } from "@/stores/useTunnelStore";

interface Booked {
  bookingUuid: string;
  offerType: ParentOfferType;
}

/**
 * Where every booking ends. It takes the place of its checkout, so that no way leads back there.
 * @param isOverScreen the guest has left the checkout: what they do now stays beneath, and comes back when it is closed
 */
export function openConfirmation({ bookingUuid, offerType }: Booked, { isOverScreen = false } = {}): void {
  const { booking } = useTunnelStore.getState();
  // After a payment, a code sent by SMS may still be asked for: only the server can call that booking confirmed.
  const isSure = !hasPayment(booking) || !hasSMSAuthentication(booking);
  const isSeen = booking?.bookingUuid === bookingUuid && isSure;
  keepConfirmation(bookingUuid, isSeen ? { seen: toSeen(booking) } : {});
  const pathname = "/(tunnel)/confirm";
  // Pushed, since another booking's confirmation may be what lies beneath.
  if (isOverScreen) router.push({ pathname, params: { bookingUuid, offerType, isOverScreen: "true" } });
  else router.replace({ pathname, params: { bookingUuid, offerType } });
}
