/**
 * What a booking costs, who takes which part of it and when, in one currency. All amounts count minor units.
 */
import type { RatePlanPolicyDTO } from "@/api/schemas/policies";
import type { TaxesAndFeesInformationDTO } from "@/api/schemas/taxes";

export interface PricedOrder {
  policy: RatePlanPolicyDTO;
  quantity: number;
  /** Sum of the chosen add-ons. */
  addons: number;
  taxes: { inclusive: TaxesAndFeesInformationDTO[]; exclusive: TaxesAndFeesInformationDTO[] };
  /** What a code takes off, from the price before it. */
  discount: (price: number) => number;
}

export interface TaxAmount {
  name: string;
  /** For each person where `unit` is true. */
  amount: number;
  unit: boolean;
}

export interface Amounts {
  roomPrice: number;
  bookingFees: number;
  discount: number;
  total: number;
  totalWithoutBookingFees: number;
  toBePaidOnline: number;
  toBePaidAtTheHotel: number;
  exclusiveTaxes: number;
  exclusive: TaxAmount[];
  inclusive: TaxAmount[];
}

export function amountsOf({ policy, quantity, addons, taxes, discount }: PricedOrder): Amounts {
  const { baseAmount, withBookingFeesAmount } = policy.slotPriceWithPolicyReduction;
  const roomPrice = baseAmount.amount * quantity;
  const bookingFees = (withBookingFeesAmount.amount - baseAmount.amount) * quantity;
  const price = roomPrice + bookingFees + addons;
  const taken = Math.min(price, Math.round(discount(price)));
  const total = price - taken;
  const toBePaidOnline = Math.min(total, onlinePart(policy, total, bookingFees));
  const exclusive = taxes.exclusive.map((tax) => taxAmount(tax, roomPrice + bookingFees, quantity));
  return {
    roomPrice,
    bookingFees,
    discount: taken,
    total,
    totalWithoutBookingFees: Math.max(0, total - bookingFees),
    toBePaidOnline,
    toBePaidAtTheHotel: total - toBePaidOnline,
    exclusiveTaxes: exclusive.reduce((sum, { amount, unit }) => sum + amount * (unit ? quantity : 1), 0),
    exclusive,
    inclusive: taxes.inclusive.map((tax) => taxAmount(tax, roomPrice + bookingFees, quantity)),
  };
}

/** The brand takes its fees online in any case; the stay itself follows the policy. */
function onlinePart(policy: RatePlanPolicyDTO, total: number, bookingFees: number): number {
  if (policy.paymentType === "online") return total;
  const takesFees = policy.bookingFeesCollection === "zelmor";
  if (policy.paymentType === "at-the-hotel") return takesFees ? bookingFees : 0;
  // With a card held as a guarantee the hotel charges the rest itself: now if it takes fees, else not before the stay.
  if (takesFees) return bookingFees;
  return bookingFees > 0 ? total : 0;
}

function taxAmount(tax: TaxesAndFeesInformationDTO, price: number, quantity: number): TaxAmount {
  const amount = tax.price
    ? tax.price.amount * (tax.unit ? 1 : quantity)
    : Math.round((price * (tax.percentage ?? 0)) / 100);
  return { name: tax.name, amount, unit: tax.unit };
}
