/** The lines below an offer that say how it is paid, cancelled and confirmed. */
import type { RatePlanDTO } from "@/api/schemas/offers";
import type { CancellationType, PaymentType, RatePlanPolicyDTO } from "@/api/schemas/policies";
import type { IconName } from "@/design-system/icons/registry";
import type { ColorToken } from "@/design-system/theme/tokens";

import { checkIfOfferHasBookingFees, getKeptPart } from "./policies";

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

interface Terms {
  paymentType: PaymentType;
  cancellationType: CancellationType;
  isOnRequest: boolean;
  /** The brand collects booking fees; what is paid at the hotel then has a line with its amount. */
  isSplit: boolean;
  /** They amount to something. */
  hasFees: boolean;
}

export function getReassurances({
  paymentType,
  cancellationType,
  isOnRequest,
  isSplit,
  hasFees,
}: Terms): OfferReassurance[] {
  const all = ALL_REASSURANCES;
  const isAtTheHotel = paymentType === "at-the-hotel";
  // A flexible one has a limit, which its own line names.
  const isFree = isAtTheHotel && cancellationType === "free-cancellation";
  const lines: [isShown: boolean, line: OfferReassurance][] = [
    [isFree && hasFees, all.partialRefund],
    [isAtTheHotel && !isSplit, all.noPrepayment],
    [isFree && !hasFees, all.freeCancelation],
    [cancellationType === "flex-cancellation", all.semiFlexCancelation],
    [!isAtTheHotel, all.payOnline],
    [cancellationType === "none", all.nonRefundable],
    [isOnRequest, all.onRequest],
  ];
  return lines.filter(([isShown]) => isShown).map(([, line]) => line);
}

export interface ReassuranceLine extends OfferReassurance {
  values: { nbHours: number; duration: number };
  /** A message that follows: the brand keeps its fees when a flexible booking is cancelled. */
  keptPart?: ReturnType<typeof getKeptPart>;
}

/** The lines of an offer under its chosen policy, with the arguments of their texts. */
export function getReassuranceLines(
  ratePlan: Pick<RatePlanDTO, "reassurances" | "onRequestWaitingTime" | "pricingInformation">,
  policy: RatePlanPolicyDTO | undefined,
  /** The last moment for a free cancellation is over. */
  isTooLateToCancel: boolean,
): ReassuranceLine[] {
  if (!policy) return [];
  const { paymentType, bookingFeesCollection } = policy;
  const { type, cancellationLimit } = policy.cancellationPolicy;
  const hasFees = (ratePlan.pricingInformation?.maximumBookingFees?.amount ?? 0) > 0;
  const isSplit = checkIfOfferHasBookingFees([policy], paymentType);
  const isOnRequest = ratePlan.reassurances?.isOnRequest ?? false;
  const terms = { paymentType, cancellationType: type, isOnRequest, isSplit, hasFees: isSplit && hasFees };
  return getReassurances(terms).flatMap((line) => {
    const isFlexible = line.title === ALL_REASSURANCES.semiFlexCancelation.title;
    // Without its hours the line has nothing to say.
    if (isFlexible && (!cancellationLimit || isTooLateToCancel)) return [];
    return {
      ...line,
      values: { nbHours: ratePlan.onRequestWaitingTime ?? 0, duration: cancellationLimit ?? 0 },
      keptPart:
        isFlexible && hasFees && bookingFeesCollection === "zelmor" ? getKeptPart(paymentType) : undefined,
    };
  });
}
