/** The lines below an offer that say how it is paid, cancelled and confirmed. */
import type { RatePlanDTO } from "@/api/schemas/offers";
import type { CancellationType, RatePlanPolicyDTO } from "@/api/schemas/policies";
import type { IconName } from "@/design-system/icons/registry";
import type { ColorToken } from "@/design-system/theme/tokens";

import { getKeptPart, isPaidAtBooking } from "./policies";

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
  /** The whole price is taken at the booking. */
  isPaidNow: boolean;
  cancellationType: CancellationType;
  isOnRequest: boolean;
  /** The brand collects booking fees, and the hotel the rest, which then has a line with its amount. */
  isSplit: boolean;
  /** The fees amount to something. */
  hasFees: boolean;
}

function getReassurances({
  isPaidNow,
  cancellationType,
  isOnRequest,
  isSplit,
  hasFees,
}: Terms): OfferReassurance[] {
  const all = ALL_REASSURANCES;
  // A flexible one has a limit, which its own line names.
  const isFree = cancellationType === "free-cancellation";
  const areFeesKept = isSplit && hasFees;
  const lines: [isShown: boolean, line: OfferReassurance][] = [
    [isFree && areFeesKept, all.partialRefund],
    [!isPaidNow && !isSplit, all.noPrepayment],
    [isFree && !areFeesKept, all.freeCancelation],
    [cancellationType === "flex-cancellation", all.semiFlexCancelation],
    [isPaidNow, all.payOnline],
    [cancellationType === "none", all.nonRefundable],
    [isOnRequest, all.onRequest],
  ];
  return lines.filter(([isShown]) => isShown).map(([, line]) => line);
}

export interface ReassuranceLine extends OfferReassurance {
  values: { nbHours: number; duration: number };
  /** A message that follows: the brand keeps its fees when a booking is cancelled. */
  keptPart?: ReturnType<typeof getKeptPart>;
}

/** The lines of an offer under its chosen policy, with the arguments of their texts. */
export function getReassuranceLines(
  ratePlan: Pick<RatePlanDTO, "reassurances" | "onRequestWaitingTime" | "pricingInformation">,
  policy: RatePlanPolicyDTO | undefined,
): ReassuranceLine[] {
  if (!policy) return [];
  const { paymentType, bookingFeesCollection } = policy;
  const { type, cancellationLimit } = policy.cancellationPolicy;
  const hasFees = (ratePlan.pricingInformation?.maximumBookingFees?.amount ?? 0) > 0;
  const isForBrand = bookingFeesCollection === "zelmor";
  const isPaidNow = isPaidAtBooking(policy, hasFees);
  const isOnRequest = ratePlan.reassurances?.isOnRequest ?? false;
  const isSplit = isForBrand && !isPaidNow;
  const terms = { isPaidNow, cancellationType: type, isOnRequest, isSplit, hasFees };
  return getReassurances(terms).flatMap((line) => {
    const isFlexible = line.title === ALL_REASSURANCES.semiFlexCancelation.title;
    const isFree = line.title === ALL_REASSURANCES.freeCancelation.title;
    // Without its hours the line has nothing to say.
    if (isFlexible && !cancellationLimit) return [];
    return {
      ...line,
      values: { nbHours: ratePlan.onRequestWaitingTime ?? 0, duration: cancellationLimit ?? 0 },
      keptPart: (isFlexible || isFree) && hasFees && isForBrand ? getKeptPart(paymentType) : undefined,
    };
  });
}
