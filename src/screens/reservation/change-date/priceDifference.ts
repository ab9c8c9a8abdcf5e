import type { BreakdownPriceDTO, TunnelBookingDTO } from "@/api/schemas/booking";
import type { DayAvailability } from "@/api/schemas/hotelPage";
import type { PriceDTO } from "@/api/schemas/values";
import { getPrice } from "@/i18n/money";

/** A day of which more is known than its status. */
export type PricedDay = Exclude<DayAvailability, string>;
type PricedBooking = Pick<
  TunnelBookingDTO,
  "breakdown" | "breakdownB" | "addons" | "promotionCode" | "hotel" | "offer"
>;

/**
 * How much more a booking costs on another day. A day's price is that of one room or pass, without extras and codes,
 * which a move doesn't change; both sides hold the same fees and taxes.
 */
export function getPriceDifference(
  booking: PricedBooking,
  day: PricedDay,
  areAllTaxesWanted: boolean,
): PriceDTO | undefined {
  const known = booking.breakdown?.roomPrice?.customerPrice;
  if (!known) return undefined;
  const { there, here } = chooseRule(booking, day, areAllTaxesWanted);
  const { currency, subunitDivisor } = known;
  // A day may come without a price, or in the currency that the guest has chosen since the booking was loaded.
  if (there?.currency !== currency || there.subunitDivisor !== subunitDivisor) return undefined;
  return { ...there, amount: there.amount * (booking.offer.quantity || 1) - here };
}

/** "(+ €12)", "(-€12)", and nothing where the price stays. */
export function getDifferenceText(difference: PriceDTO | undefined): string {
  if (!difference?.amount) return "";
  return difference.amount > 0 ? `(+ ${getPrice(difference)})` : `(${getPrice(difference)})`;
}

function chooseRule(
  { breakdown, breakdownB, addons, promotionCode, hotel }: PricedBooking,
  day: PricedDay,
  areAllTaxesWanted: boolean,
): { there: PriceDTO | undefined; here: number } {
  // With all taxes the booking has a total only, from which its extras and its code are taken out. Without its twin on
  // either side, both are compared as everywhere else.
  if (areAllTaxesWanted && day.priceB && breakdownB) {
    const extras = (addons ?? []).reduce((sum, { totalPrice }) => sum + (totalPrice?.amount ?? 0), 0);
    const extrasTaxes = amountOf(breakdownB.addonTaxesAndFees);
    const discount = promotionCode?.amount.amount ?? 0;
    return { there: day.priceB, here: amountOf(breakdownB.total) - extras - extrasTaxes + discount };
  }
  const room = amountOf(breakdown.roomPrice);
  if (hotel.showPricesWithoutBookingFees && day.priceWithoutBookingFees) {
    return { there: day.priceWithoutBookingFees, here: room };
  }
  return { there: day.price, here: room + amountOf(breakdown.bookingFees) };
}

const amountOf = (price: BreakdownPriceDTO | undefined): number => price?.customerPrice?.amount ?? 0;
