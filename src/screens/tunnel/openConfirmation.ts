import { router } from "expo-router";

import type { ParentOfferType } from "@/api/schemas/enums";
import { keepConfirmation, toSeen } from "@/services/bookings/confirmations";
import { useTunnelStore } from "@/stores/useTunnelStore";

import { payments } from "./payment/record/payments";

/** Where every booking ends. What was paid is replaced: no way leads back to its payment. */
export function openConfirmation(
  bookingUuid: string,
  offerType: ParentOfferType,
  { isPaid = false } = {},
): void {
  const { booking } = useTunnelStore.getState();
  keepConfirmation(bookingUuid, booking?.bookingUuid === bookingUuid ? { seen: toSeen(booking) } : {});
  const go = isPaid ? router.replace : router.navigate;
  go({ pathname: "/(tunnel)/confirm", params: { bookingUuid, offerType } });
  payments.close(bookingUuid);
}
