/** Which of an offer's policies a guest can choose, and which one is chosen. */
import { FEATURE_KEYS, type FeatureKey } from "@/analytics/experiments/featureKeys";
import type { RatePlanPolicyDTO } from "@/api/schemas/policies";

import { asNonRefundable, isKnownPolicy, sortCancellationPolicies } from "./policies";

type Policies = readonly RatePlanPolicyDTO[];

/** The experiment in which an offer takes part, by the policies that it has. */
export type PolicyListing = "default" | "threePolicies" | "samePrice" | "differentPrice";

/** Each reads its own flag alone, since reading it tells the experiment that the guest takes part. */
export const FLAG_OF_LISTING: Record<PolicyListing, FeatureKey> = {
  default: FEATURE_KEYS.OFFER_POLICY_NANR_WHITHOUT_REDUCTION,
  threePolicies: FEATURE_KEYS.OFFER_REASSURANCE_THREE_POLICIES,
  samePrice: FEATURE_KEYS.OFFER_REASSURANCE_SAME_PRICE,
  differentPrice: FEATURE_KEYS.OFFER_REASSURANCE_DIFFERENT_PRICE,
};

const WITHOUT_EXPERIMENTS = ["SG", "HK"];

export function getPolicyListing(
  all: Policies,
  countryCode: string | undefined,
  areAllTaxesWanted: boolean,
): PolicyListing {
  const policies = all.filter(isKnownPolicy);
  if (countryCode && WITHOUT_EXPERIMENTS.includes(countryCode)) return "default";
  const types = new Set(policies.map(({ cancellationPolicy }) => cancellationPolicy.type));
  if (types.size === 3) return "threePolicies";
  if (types.size !== 2 || types.has("flex-cancellation")) return "default";

  const [first, second] = [...policies].sort(sortCancellationPolicies);
  const hasAllTaxes = areAllTaxesWanted && Boolean(first?.slotPriceWithPolicyReductionB);
  const allIn = (policy: RatePlanPolicyDTO | undefined) =>
    (hasAllTaxes ? policy?.slotPriceWithPolicyReductionB : policy?.slotPriceWithPolicyReduction)
      ?.withTaxesAndFeesAndBookingFeesAmount?.amount;
  return allIn(first) === allIn(second) ? "samePrice" : "differentPrice";
}

const hasReduction = ({ reductionAmount, reductionPercentage }: RatePlanPolicyDTO) =>
  (reductionAmount?.amount ?? 0) > 0 || (reductionPercentage ?? 0) > 0;

/** The policies that the guest sees, in their order. `isFlagOn`: the listing's own flag. */
export function getListedPolicies(
  policies: Policies,
  listing: PolicyListing,
  isFlagOn: boolean,
): RatePlanPolicyDTO[] {
  const isListed = (policy: RatePlanPolicyDTO) => {
    const { type } = policy.cancellationPolicy;
    return listing === "default"
      ? type !== "none" || isFlagOn || hasReduction(policy)
      : !isFlagOn || type === "free-cancellation";
  };
  return policies.filter(isKnownPolicy).sort(sortCancellationPolicies).filter(isListed);
}

/**
 * The one policy from which price, texts and booking come: the guest's choice while they can see it, else the first
 * with free cancellation, else the first that the guest can see, else a hidden one. Nobody can read the terms of an unknown
 * one: it is the last choice. An offer may have none at all.
 */
export function getChosenPolicy(
  policies: Policies,
  listed: Policies,
  chosenUuid: string | undefined,
): RatePlanPolicyDTO | undefined {
  const listedIds = new Set(listed.map(({ uuid }) => uuid));
  return (
    listed.find(({ uuid }) => uuid === chosenUuid) ??
    policies.find(({ cancellationPolicy }) => cancellationPolicy.type === "free-cancellation") ??
    policies.find(({ uuid }) => listedIds.has(uuid)) ??
    policies.find(isKnownPolicy) ??
    policies[0]
  );
}

interface Sale {
  policies: Policies;
  /** Those of them that are flexible no more: their free cancellation is over. */
  lapsed: Policies;
  /** Of all policies: the clock moves nobody from one experiment to another. */
  listing: PolicyListing;
  /** The listing's own flag. */
  isFlagOn: boolean;
  chosenUuid: string | undefined;
}

/**
 * What an offer is sold under now. A lapsed policy costs more than a non-refundable one and gives no more, so that it goes
 * while there is another; alone it stays, as the non-refundable one that it has become.
 */
export function getPoliciesOnSale({ policies, lapsed, listing, isFlagOn, chosenUuid }: Sale) {
  const others = policies.filter((policy) => !lapsed.includes(policy));
  const sold = others.some(isKnownPolicy) ? others : policies;
  const listed = getListedPolicies(sold, listing, isFlagOn);
  const chosen = getChosenPolicy(sold, listed, chosenUuid);
  const asSold = (policy: RatePlanPolicyDTO) => (lapsed.includes(policy) ? asNonRefundable(policy) : policy);
  return { listed: listed.map(asSold), chosen: chosen && asSold(chosen), hasChoice: sold.length > 1 };
}
