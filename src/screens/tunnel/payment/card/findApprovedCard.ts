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
  const vendor = cardVendor.of(hotelStripePublishableKey);
  const payment = await vendor.readPayment(clientSecret);
  if (payment.kind !== "approved") return undefined;
  const { paymentIntentId } = payment;
  const checkout = cardCheckout(bookingUuid, "Error while finishing an earlier payment");
  return () => sendApproved(vendor, clientSecret, checkout, { paymentIntentId });
}
