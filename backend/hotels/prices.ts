/** How the price of a sale becomes the price blocks of the records. Members in "B" include all taxes. */
import type { HotelCardPricing } from "@/api/schemas/hotelCard";
import type { RatePlanDTO } from "@/api/schemas/offers";
import type { CancellationType, PaymentType, RatePlanPolicyDTO } from "@/api/schemas/policies";
import type { TaxesAndFeesInformationDTO } from "@/api/schemas/taxes";
import type { PriceDTO } from "@/api/schemas/values";

import type { RequestContext } from "../context";
import { minus, nothing, plus, price, roughly, times } from "./money";
import { COUNTRIES, type TaxRow } from "./seed/countries";
import type { Hotel, PolicySet } from "./seed/hotels";

/** The three prices from which all others follow, before and after taxes that are added to them. */
export interface Quote {
  withoutFees: PriceDTO;
  fees: PriceDTO;
  withFees: PriceDTO;
  comparative: PriceDTO;
  discount: number;
}

export const extraTaxes = (hotel: Hotel): TaxRow[] => COUNTRIES[hotel.city.country]!.extra;

function taxed(quote: Quote, hotel: Hotel, { currency }: RequestContext): Quote {
  const rows = extraTaxes(hotel);
  const percentage = rows.reduce((sum, row) => sum + (row.percentage ?? 0), 0);
  const fixed = price(
    rows.reduce((sum, row) => sum + (row.euroCents ?? 0), 0),
    currency,
  );
  const add = (amount: PriceDTO) => plus(times(amount, 1 + percentage / 100), fixed);
  return {
    ...quote,
    withoutFees: add(quote.withoutFees),
    withFees: add(quote.withFees),
    comparative: add(quote.comparative),
  };
}

/** A price and its twin with all taxes. */
export function quote(
  hotel: Hotel,
  euroCents: number,
  context: RequestContext,
): { net: Quote; gross: Quote } {
  const { currency } = context;
  const withoutFees = price(euroCents, currency);
  const fees = hotel.fees > 0 ? price(hotel.fees, currency) : nothing(currency);
  const withFees = plus(withoutFees, fees);
  const comparative = roughly(withFees, 100 / (100 - hotel.discount));
  const net = { withoutFees, fees, withFees, comparative, discount: hotel.discount };
  return { net, gross: taxed(net, hotel, context) };
}

interface PolicyRow {
  key: string;
  payment: PaymentType;
  cancellation: CancellationType;
  reduction: number;
  hours?: number;
}

const PAY_LATER: PolicyRow = {
  key: "later",
  payment: "at-the-hotel",
  cancellation: "free-cancellation",
  reduction: 0,
};
const FLEXIBLE: PolicyRow = {
  key: "flex",
  payment: "online",
  cancellation: "flex-cancellation",
  reduction: 5,
  hours: 24,
};
const PREPAID: PolicyRow = { key: "prepaid", payment: "online", cancellation: "none", reduction: 12 };

const POLICIES: Record<PolicySet, PolicyRow[]> = {
  payLater: [PAY_LATER],
  samePrice: [PAY_LATER, { ...PREPAID, reduction: 0 }],
  cheaperPrepaid: [PAY_LATER, PREPAID],
  three: [PAY_LATER, FLEXIBLE, PREPAID],
  guarantee: [{ ...PAY_LATER, key: "card", payment: "credit-card-tokenization" }],
  prepaid: [{ ...PREPAID, reduction: 0 }],
};

export const policyRows = (hotel: Hotel): PolicyRow[] => POLICIES[hotel.policies];

export const prepaymentOf = (hotel: Hotel): "none" | "partial" | "full" => {
  if (hotel.policies === "prepaid") return "full";
  return hotel.feesCollector ? "partial" : "none";
};

/** The best reduction for paying online. */
const onlineReduction = (hotel: Hotel): number =>
  Math.max(
    0,
    ...policyRows(hotel)
      .filter(({ payment }) => payment === "online")
      .map(({ reduction }) => reduction),
  );

export function cardPricing(
  hotel: Hotel,
  { withFees, withoutFees, comparative, fees, discount }: Quote,
  isGross = false,
): HotelCardPricing {
  return {
    minimumOfferPrice: withFees,
    comparativePrice: comparative,
    maximumBookingFees: fees,
    discountPercentage: discount,
    hasIncludedTaxesAndFees: isGross || extraTaxes(hotel).length === 0,
    displayOfferPrice: true,
    onlineMaxReductionPercentage: onlineReduction(hotel) || null,
    minimumOfferPriceWithoutBookingFees: withoutFees,
  };
}

export function ratePlanPricing(
  hotel: Hotel,
  { withFees, withoutFees, comparative, fees, discount }: Quote,
): RatePlanDTO["pricingInformation"] {
  const reduction = roughly(withoutFees, onlineReduction(hotel) / 100);
  return {
    offerPrice: withFees,
    offerPriceWithoutBookingFees: withoutFees,
    onlinePaymentReduction: reduction.amount > 0 ? { ...reduction, amount: -reduction.amount } : reduction,
    comparativePrice: comparative,
    discountPercentage: discount,
    maximumBookingFees: fees,
    onlinePaymentType: prepaymentOf(hotel),
  };
}

export function policiesOf(
  hotel: Hotel,
  ratePlanId: string,
  { net, gross }: { net: Quote; gross: Quote },
  context: RequestContext,
): RatePlanPolicyDTO[] {
  const slotPrice = ({ withoutFees, withFees }: Quote, allIn: Quote) => ({
    baseAmount: withoutFees,
    withBookingFeesAmount: withFees,
    withTaxesAndFeesAndBookingFeesAmount: allIn.withFees,
  });
  const against = ({ withFees, comparative }: Quote) =>
    Math.round((1 - withFees.amount / comparative.amount) * 1000) / 10;

  return policyRows(hotel).map(({ key, payment, cancellation, reduction, hours }): RatePlanPolicyDTO => {
    const off = roughly(net.withoutFees, reduction / 100);
    const reduced = {
      ...net,
      withoutFees: minus(net.withoutFees, off),
      withFees: minus(net.withFees, off),
    };
    // Taxes that are a share of the price fall with it, fixed ones don't.
    const reducedGross = taxed(reduced, hotel, context);
    return {
      uuid: `${ratePlanId}-${key}`,
      bookingFeesCollection: hotel.feesCollector ?? "none",
      paymentType: payment,
      isActive: true,
      slotPriceWithPolicyReduction: slotPrice(reduced, reducedGross),
      slotPriceWithPolicyReductionB: slotPrice(reducedGross, reducedGross),
      slotPrice: slotPrice(net, gross),
      reductionPercentage: reduction || null,
      reductionAmount: off,
      comparativeReductionPercentage: reduction ? against(reduced) : net.discount,
      comparativePrice: net.comparative,
      reductionAmountB: minus(gross.withFees, reducedGross.withFees),
      comparativeReductionPercentageB: reduction ? against(reducedGross) : gross.discount,
      comparativePriceB: gross.comparative,
      cancellationPolicy: {
        type: cancellation,
        isRefundable: cancellation !== "none",
        isCancellable: cancellation !== "none",
        cancellationLimit: hours ?? null,
      },
    };
  });
}

const taxLine = (
  { name, percentage, euroCents, perPerson, byHotel }: TaxRow,
  { currency }: RequestContext,
): TaxesAndFeesInformationDTO => ({
  name,
  ...(euroCents ? { price: price(euroCents, currency) } : {}),
  ...(percentage ? { percentage } : {}),
  unit: perPerson ?? false,
  hotelFees: byHotel ?? false,
});

export const taxesOf = (hotel: Hotel, context: RequestContext) => ({
  inclusive: COUNTRIES[hotel.city.country]!.included.map((row) => taxLine(row, context)),
  exclusive: extraTaxes(hotel).map((row) => taxLine(row, context)),
});
