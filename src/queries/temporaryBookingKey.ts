import type { TunnelContext } from "@/stores/useTunnelStore";

/** Of the preview of an order, before anybody has ordered. `checkinDate` is "yyyy-MM-dd". */
export const getTemporaryBookingQueryKey = (context: TunnelContext | undefined, checkinDate: string) => [
  "temporaryBooking",
  context?.ratePlan.id,
  context?.ratePlanPolicyUuid,
  checkinDate,
  context?.quantity,
  context?.addons,
];
