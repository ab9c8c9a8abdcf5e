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
  const compared = chooseRule(booking, day, areAllTaxesWanted);
  const [there, here] = [compared.day, booking.breakdown.roomPrice.customerPrice];
  // Loaded before and after the guest chose another currency.
  if (there.currency !== here.currency || there.subunitDivisor !== here.subunitDivisor) return undefined;
  return { ...there, amount: there.amount * (booking.offer.quantity || 1) - compared.booked };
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
): { day: PriceDTO; booked: number } {
  // With all taxes the booking has a total only, from which its extras and its code are taken out. Without its twin on
  // either side, both are compared as everywhere else.
  if (areAllTaxesWanted && day.priceB && breakdownB) {
    const extras = (addons ?? []).reduce((sum, { totalPrice }) => sum + (totalPrice?.amount ?? 0), 0);
    const extrasTaxes = amountOf(breakdownB.addonTaxesAndFees);
    const discount = promotionCode?.amount.amount ?? 0;
    return { day: day.priceB, booked: amountOf(breakdownB.total) - extras - extrasTaxes + discount };
  }
  const room = amountOf(breakdown.roomPrice);
  if (hotel.showPricesWithoutBookingFees && day.priceWithoutBookingFees) {
    return { day: day.priceWithoutBookingFees, booked: room };
  }
  return { day: day.price, booked: room + amountOf(breakdown.bookingFees) };
}

const amountOf = (price: BreakdownPriceDTO | undefined): number => price?.customerPrice?.amount ?? 0;
