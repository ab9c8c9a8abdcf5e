/** The lines below an offer that say how it is paid, cancelled and confirmed. */
import type { RatePlanDTO } from "@/api/schemas/offers";
import type { CancellationType, PaymentType, RatePlanPolicyDTO } from "@/api/schemas/policies";
import type { IconName } from "@/design-system/icons/registry";
import type { ColorToken } from "@/design-system/theme/tokens";

import { checkIfOfferHasBookingFees } from "./policies";

export interface OfferReassurance {
  iconName: IconName;
  /** A message id; see `getReassuranceLines` for its arguments. */
  title: string;
  color: ColorToken;
}

export const ALL_REASSURANCES = {
  freeCancelation: {
    iconName: "reassurance",
    title: "hotel.offerCard.reassurance.freeCancellation",
    color: "smartBlue120",
  },
  semiFlexCancelation: {
    iconName: "reassurance",
    title: "rate-plan-card.label-free-cancellation-before-checkin",
    color: "smartBlue120",
  },
  onRequest: {
    iconName: "circle-info",
    title: "hotel.offerCard.reassurance.onRequest",
    color: "shadowBlack",
  },
  payOnline: { iconName: "credit-card", title: "hotel.zelmor.reassurance.payOnline", color: "smartBlue120" },
  nonRefundable: {
    iconName: "circle-info",
    title: "hotel.offerCard.reassurance.nonRefundable",
    color: "shadowBlack",
  },
  noPrepayment: { iconName: "hotel", title: "rate-plan-card.label-pay-at-the-hotel", color: "smartBlue120" },
  partialRefund: {
    iconName: "reassurance",
    title: "rate-plan-card.label-free-cancellation-without-prepayment",
    color: "smartBlue120",
  },
} as const satisfies Record<string, OfferReassurance>;

export function getReassurances(
  hasBookingFees: boolean,
  isOnRequest: boolean,
  paymentType: PaymentType,
  cancellationType: CancellationType,
): OfferReassurance[] {
  const all = ALL_REASSURANCES;
  const isAtTheHotel = paymentType === "at-the-hotel";
  // Nothing promises a free cancellation beside "Non refundable".
  const isRefundable = cancellationType !== "none";
  const lines: [isShown: boolean, line: OfferReassurance][] = [
    [isAtTheHotel && hasBookingFees && isRefundable, all.partialRefund],
    [isAtTheHotel && !hasBookingFees, all.noPrepayment],
    [isAtTheHotel && !hasBookingFees && isRefundable, all.freeCancelation],
    [cancellationType === "flex-cancellation", all.semiFlexCancelation],
    [!isAtTheHotel, all.payOnline],
    [!isRefundable, all.nonRefundable],
    [isOnRequest, all.onRequest],
  ];
  return lines.filter(([isShown]) => isShown).map(([, line]) => line);
}

export interface ReassuranceLine extends OfferReassurance {
  values: { nbHours: number; duration: number };
  /** "(excl. prepayment)" follows: the brand keeps its fees when a flexible booking is cancelled. */
  excludesPrepayment: boolean;
}

/** The lines of an offer under its chosen policy, with the arguments of their texts. */
export function getReassuranceLines(
  ratePlan: Pick<RatePlanDTO, "reassurances" | "onRequestWaitingTime">,
  policy: RatePlanPolicyDTO | undefined,
): ReassuranceLine[] {
  if (!policy) return [];
  const { type, cancellationLimit } = policy.cancellationPolicy;
  const hasFees = checkIfOfferHasBookingFees([policy], policy.paymentType);
  const isOnRequest = ratePlan.reassurances?.isOnRequest ?? false;
  return getReassurances(hasFees, isOnRequest, policy.paymentType, type).flatMap((line) => {
    const isFlexible = line.title === ALL_REASSURANCES.semiFlexCancelation.title;
    // Without its hours the line has nothing to say.
    if (isFlexible && !cancellationLimit) return [];
    return {
      ...line,
      values: { nbHours: ratePlan.onRequestWaitingTime ?? 0, duration: cancellationLimit ?? 0 },
      excludesPrepayment: isFlexible && policy.bookingFeesCollection === "zelmor",
    };
  });
}
