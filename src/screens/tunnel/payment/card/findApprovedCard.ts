import type { TunnelBookingDTO } from "@/api/schemas/booking";

import type { Send } from "../record/outcome";
import { cardCheckout } from "./cardCheckout";
import { cardVendor } from "./cardVendor";
import { sendApproved } from "./payByCard";

/** Rejects when the vendor can't be asked. */
export async function findApprovedCard(
  { bookingUuid, hotelStripePublishableKey }: TunnelBookingDTO,
  clientSecret: string,
): Promise<Send | undefined> {
  const paymentIntentId = await cardVendor.of(hotelStripePublishableKey).findApproved(clientSecret);
  if (!paymentIntentId) return undefined;
  const checkout = cardCheckout(bookingUuid, "Error while finishing an earlier payment");
  return () => sendApproved(checkout, { paymentIntentId });
}
