/** What an offer costs under one of its policies, and which part of it is paid when. */
import type { RatePlanDTO } from "@/api/schemas/offers";
import type { RatePlanPolicyDTO } from "@/api/schemas/policies";
import type { PriceDTO } from "@/api/schemas/values";

import { resolveAbTestPricing } from "../prices/allTaxes";
import { getNightPrice } from "../prices/nightPrice";
import { isPaidAtBooking } from "./policies";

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
  /** Against the price of a night, in whole per cent; nothing where the offer isn't cheaper. */
  discountPercentage?: number;
  /** The price holds all taxes and fees, which the guest is told. */
  includesAllTaxes: boolean;
}

const hasAllTaxes = (policy: RatePlanPolicyDTO, { isPricesIncludeAllTaxesUs }: PriceDisplay): boolean =>
  isPricesIncludeAllTaxesUs && Boolean(policy.slotPriceWithPolicyReductionB);

/** A price that is said to include fees holds the brand's as well. */
const isWithoutFees = (policy: RatePlanPolicyDTO, display: PriceDisplay): boolean =>
  display.showPricesWithoutBookingFees && !hasAllTaxes(policy, display);

const isMoney = (price: PriceDTO | null | undefined): price is PriceDTO => (price?.amount ?? 0) > 0;

/** Nothing without a policy or without its price: an offer never costs "0" by mistake. */
export function getPolicyPrice(
  policy: RatePlanPolicyDTO | undefined,
  display: PriceDisplay,
): PolicyPrice | undefined {
  if (!policy) return undefined;
  const includesAllTaxes = hasAllTaxes(policy, display);
  const slotPrice = includesAllTaxes
    ? policy.slotPriceWithPolicyReductionB
    : policy.slotPriceWithPolicyReduction;
  const price = isWithoutFees(policy, display) ? slotPrice?.baseAmount : slotPrice?.withBookingFeesAmount;
  if (!price) return undefined;
  const reduction = includesAllTaxes ? policy.reductionAmountB : policy.reductionAmount;
  const isReduced = policy.cancellationPolicy.type !== "free-cancellation" && isMoney(reduction);
  const night = includesAllTaxes ? policy.comparativePriceB : policy.comparativePrice;
  const comparativePrice = getNightPrice(night, price);
  const isDearer = !!night && !comparativePrice;
  const discount = includesAllTaxes
    ? policy.comparativeReductionPercentageB
    : policy.comparativeReductionPercentage;
  return {
    price,
    priceBeforeReduction: isReduced ? { ...price, amount: price.amount + reduction.amount } : undefined,
    comparativePrice,
    discountPercentage: isDearer ? undefined : Math.max(0, Math.round(discount ?? 0)) || undefined,
    includesAllTaxes,
  };
}

export interface FeeLines {
  /**
   * What the guest pays at the hotel, where the brand collects fees or the hotel takes its own on top of the price shown.
   * The amount stays away where prices with all taxes would contradict it.
   */
  atTheHotel?: { price?: PriceDTO };
  /**
   * Of a price that is taken as a whole at the booking only where the price shown doesn't hold them, whoever collects them.
   */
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
  const isForBrand = policy.bookingFeesCollection === "zelmor";
  const isPaidNow = isPaidAtBooking(policy, !!fees);
  const isSplit = isForBrand && !isPaidNow;
  const areFeesOnTop = !!fees && policy.bookingFeesCollection !== "none" && isWithoutFees(policy, display);
  return {
    atTheHotel: isSplit || (areFeesOnTop && !isPaidNow) ? { price: atTheHotel() } : undefined,
    paidOnline: isSplit || (areFeesOnTop && isPaidNow) ? fees : undefined,
    nonRefundable: policy.cancellationPolicy.type === "flex-cancellation" ? fees : undefined,
  };

  function atTheHotel(): PriceDTO | undefined {
    if (display.isPricesIncludeAllTaxesUs && maximumFees) return undefined;
    const slotPrice = policy?.slotPriceWithPolicyReduction;
    const { showPricesWithoutBookingFees } = display;
    // The hotel takes the fees that it collects with the price.
    const isWithoutThem = showPricesWithoutBookingFees && isForBrand;
    const price = isWithoutThem ? slotPrice?.baseAmount : slotPrice?.withBookingFeesAmount;
    const areFeesInside = !showPricesWithoutBookingFees && ratePlan.reassurances?.prepaymentType !== "full";
    return price && areFeesInside ? { ...price, amount: price.amount - (fees?.amount ?? 0) } : price;
  }
}

/** Day passes have one price, whatever the policy. */
export function getDaypassPrice(
  {
    pricingInformation,
    pricingInformationB,
  }: Pick<RatePlanDTO, "pricingInformation" | "pricingInformationB">,
  { showPricesWithoutBookingFees, isPricesIncludeAllTaxesUs }: PriceDisplay,
): Pick<PolicyPrice, "price" | "includesAllTaxes"> | undefined {
  const { pricing, showPricesWithAllTaxes: includesAllTaxes } = resolveAbTestPricing(
    pricingInformation,
    pricingInformationB,
    isPricesIncludeAllTaxesUs,
  );
  const isWithoutFees = showPricesWithoutBookingFees && !includesAllTaxes;
  const price = isWithoutFees ? pricing?.offerPriceWithoutBookingFees : pricing?.offerPrice;
  return price && { price, includesAllTaxes };
}
