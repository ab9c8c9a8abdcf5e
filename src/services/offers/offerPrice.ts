/** What an offer costs under one of its policies, and which part of it is paid when. */
import type { RatePlanDTO } from "@/api/schemas/offers";
import type { RatePlanPolicyDTO } from "@/api/schemas/policies";
import type { PriceDTO } from "@/api/schemas/values";

import { checkIfShouldDisplayBookingFeesBreakdown } from "./policies";

/** How prices are shown on a hotel's page. */
export interface PriceDisplay {
  /** The hotel's own setting. */
  showPricesWithoutBookingFees: boolean;
  /** The guest takes part in the test that shows prices in the United States with all taxes. */
  isPricesIncludeAllTaxesUs: boolean;
}

export interface PolicyPrice {
  price: PriceDTO;
  /** The price before the policy's reduction; nothing for a policy without one. */
  priceBeforeReduction?: PriceDTO;
  /** The price of a night, where that is higher. */
  comparativePrice?: PriceDTO;
  /** Against the price of a night, in whole per cent; nothing for 0. */
  discountPercentage?: number;
  /** The price holds all taxes and fees, which the guest is told. */
  includesAllTaxes: boolean;
}

const withoutFeesOrWith = (
  slotPrice: RatePlanPolicyDTO["slotPriceWithPolicyReduction"] | undefined,
  { showPricesWithoutBookingFees }: PriceDisplay,
) => (showPricesWithoutBookingFees ? slotPrice?.baseAmount : slotPrice?.withBookingFeesAmount);

const isMoney = (price: PriceDTO | null | undefined): price is PriceDTO => (price?.amount ?? 0) > 0;

/** The price of a night says something only where it is higher. */
export const getNightPrice = (
  night: PriceDTO | null | undefined,
  price: PriceDTO | undefined,
): PriceDTO | undefined => (night && price && night.amount > price.amount ? night : undefined);

/** Nothing without a policy or without its price: an offer never costs "0" by mistake. */
export function getPolicyPrice(
  policy: RatePlanPolicyDTO | undefined,
  display: PriceDisplay,
): PolicyPrice | undefined {
  if (!policy) return undefined;
  const includesAllTaxes = display.isPricesIncludeAllTaxesUs && Boolean(policy.slotPriceWithPolicyReductionB);
  const price = withoutFeesOrWith(
    includesAllTaxes ? policy.slotPriceWithPolicyReductionB : policy.slotPriceWithPolicyReduction,
    display,
  );
  if (!price) return undefined;
  const reduction = includesAllTaxes ? policy.reductionAmountB : policy.reductionAmount;
  const isReduced = policy.cancellationPolicy.type !== "free-cancellation" && isMoney(reduction);
  const comparativePrice = includesAllTaxes ? policy.comparativePriceB : policy.comparativePrice;
  const discount = includesAllTaxes
    ? policy.comparativeReductionPercentageB
    : policy.comparativeReductionPercentage;
  return {
    price,
    priceBeforeReduction: isReduced ? { ...price, amount: price.amount + reduction.amount } : undefined,
    comparativePrice: getNightPrice(comparativePrice, price),
    discountPercentage: Math.round(discount ?? 0) || undefined,
    includesAllTaxes,
  };
}

export interface FeeLines {
  /** The guest pays at the hotel; the amount stays away where prices with all taxes would contradict it. */
  atTheHotel?: { price?: PriceDTO };
  paidOnline?: PriceDTO;
  /** Kept by the brand if a flexible booking is cancelled. */
  nonRefundable?: PriceDTO;
}

/** How the price of the chosen policy is split between the brand and the hotel. */
export function getFeeLines(
  ratePlan: Pick<RatePlanDTO, "pricingInformation" | "reassurances">,
  policy: RatePlanPolicyDTO | undefined,
  display: PriceDisplay,
): FeeLines {
  if (!policy) return {};
  const maximumFees = ratePlan.pricingInformation?.maximumBookingFees;
  const fees = isMoney(maximumFees) ? maximumFees : undefined;
  const isSplit = checkIfShouldDisplayBookingFeesBreakdown([policy], policy.paymentType);
  return {
    atTheHotel: isSplit ? { price: atTheHotel() } : undefined,
    paidOnline: isSplit ? fees : undefined,
    nonRefundable: policy.cancellationPolicy.type === "flex-cancellation" ? fees : undefined,
  };

  function atTheHotel(): PriceDTO | undefined {
    if (display.isPricesIncludeAllTaxesUs && maximumFees) return undefined;
    const price = withoutFeesOrWith(policy?.slotPriceWithPolicyReduction, display);
    const areFeesInside =
      !display.showPricesWithoutBookingFees && ratePlan.reassurances?.prepaymentType !== "full";
    return price && areFeesInside ? { ...price, amount: price.amount - (fees?.amount ?? 0) } : price;
  }
}

/** Day passes have one price, whatever the policy. */
export const getDaypassDisplayedPrice = (
  { pricingInformation }: Pick<RatePlanDTO, "pricingInformation">,
  showPricesWithoutBookingFees: boolean,
): PriceDTO | undefined =>
  showPricesWithoutBookingFees
    ? pricingInformation?.offerPriceWithoutBookingFees
    : pricingInformation?.offerPrice;
