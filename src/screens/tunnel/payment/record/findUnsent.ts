/**
 * What a vendor has approved of an order that reads unpaid, while the server may not have heard of it: the system ends apps
 * that wait behind a bank's page. The order itself names its payment, so nothing of that is kept on the device.
 */
import { getBooking } from "@/api/bookings/getBooking";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { loadLate } from "@/components/loadLate";
import { getFailureKind } from "@/errors/getFailureKind";
import { launchReturn } from "@/services/links/paymentReturn";

import type { Send } from "./createPayments";
import { openOrders } from "./openOrders";

/** Rejects while the vendor can't be asked. */
export async function findUnsent(booking: TunnelBookingDTO): Promise<Send | undefined> {
  // Answers aren't checked against their schemas.
  const { type, clientSecret } = Object(booking.onlinePayment) as Partial<TunnelBookingDTO["onlinePayment"]>;
  if (type === "stripe" && clientSecret) {
    const { findApprovedCard } = await loadLate(() => import("../card/findApprovedCard"));
    return findApprovedCard(booking, clientSecret);
  }
  if (type !== "adyen" || !launchReturn.current || !(await isOfReturn(booking))) return undefined;
  const { finishReturn } = await loadLate(() => import("../vendor/finishReturn"));
  const { redirectResult } = launchReturn.current;
  launchReturn.current = undefined;
  return finishReturn(booking, redirectResult);
}

/** A return doesn't name its order: it belongs to the last that was sent off to this vendor before the app was started. */
async function isOfReturn({ bookingUuid }: TunnelBookingDTO): Promise<boolean> {
  const before = openOrders.list().filter(({ since }) => since < launchReturn.current!.at);
  const own = before.find((order) => order.bookingUuid === bookingUuid);
  if (!own) return false;
  const later = await Promise.all(before.filter(({ since }) => since > own.since).map(readType));
  return !later.includes("adyen");
}

async function readType({ bookingUuid }: { bookingUuid: string }): Promise<string | undefined> {
  try {
    return (await getBooking({ bookingUUID: bookingUuid })).onlinePayment.type;
  } catch (error) {
    if (getFailureKind(error) === "refused") return undefined;
    throw error;
  }
}
