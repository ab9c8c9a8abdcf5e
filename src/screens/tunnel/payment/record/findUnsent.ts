/**
 * What a vendor has approved of an order that reads unpaid, while the server may not have heard of it: the system ends apps
 * that wait behind a bank's page, and guests leave a checkout before they pay in their bank's app. The order itself names
 * its payment, so nothing of that is kept on the device.
 */
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { loadLate } from "@/components/loadLate";
import { vendorReturns, type VendorReturn } from "@/services/links/vendorReturns";

import type { Order, Send } from "./outcome";

type Named = Pick<Order, "bookingUuid">;

/** Rejects while the vendor can't be asked. */
export async function findUnsent(booking: TunnelBookingDTO, isAtWork: boolean): Promise<Send | undefined> {
  // Answers aren't checked against their schemas.
  const { type, clientSecret } = Object(booking.onlinePayment) as Partial<TunnelBookingDTO["onlinePayment"]>;
  if (type === "stripe" && clientSecret) {
    const { findApprovedCard } = await loadLate(() => import("../card/findApprovedCard"));
    return findApprovedCard(booking, clientSecret);
  }
  // This vendor takes one payment for each order, the checkout vendor as many as it is told of.
  if (type !== "adyen" || isAtWork) return undefined;
  const kept = await findReturn(booking);
  if (!kept) return undefined;
  const { finishReturn } = await loadLate(() => import("../vendor/finishReturn"));
  return finishReturn(booking, kept.redirectResult);
}

/** The guest has come back from a bank's page with a result for this order, which the server hasn't heard. */
export async function findReturn(order: Named): Promise<VendorReturn | undefined> {
  for (const kept of vendorReturns.list()) if (await isOfReturn(order, kept)) return kept;
  return undefined;
}

/** A return doesn't name its order: it belongs to the last whose guest was at a bank before it came. */
async function isOfReturn({ bookingUuid }: Named, { orders }: VendorReturn): Promise<boolean> {
  const [last] = (await orders)
    .filter(({ atBankSince }) => atBankSince !== undefined)
    .sort((one, other) => Number(other.atBankSince) - Number(one.atBankSince));
  return last?.bookingUuid === bookingUuid;
}
