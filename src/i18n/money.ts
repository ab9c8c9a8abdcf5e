/** Prices as guests read them and as events send them. Amounts are written the way of the language in use. */
import type { PriceDTO } from "@/api/schemas/values";

import { intlShape } from "./intl";

type MaybePrice = PriceDTO | null | undefined;

/** Whole amounts have no decimals, others two in every currency; `rounded` leaves them out always. */
export function getPrice(price: MaybePrice, rounded = false): string {
  return price ? formatValue(price.amount / price.subunitDivisor, price.currency, rounded) : "";
}

/** For events: never rounded. */
export function getPriceAsNumber(price: MaybePrice): number | undefined {
  return price ? price.amount / price.subunitDivisor : undefined;
}

/** How much more the first price is than the second, in the first one's currency; nothing when they are equal. */
export function getDifferencePrice(
  first: MaybePrice,
  second: MaybePrice,
  rounded = false,
): string | undefined {
  if (!first || !second) return "";
  // Over the common divisor: whole numbers, where the difference of two fractions would be a little off.
  const difference =
    (first.amount * second.subunitDivisor - second.amount * first.subunitDivisor) /
    (first.subunitDivisor * second.subunitDivisor);
  return difference === 0 ? undefined : formatValue(difference, first.currency, rounded);
}

/** With two decimals in every currency that has them. */
export function formatAmountWithCurrency(amount: number, currency: string, subunitDivisor: number): string {
  return formatCurrency(amount, currency, subunitDivisor === 1 ? 0 : 2);
}

function formatValue(value: number, currency: string, rounded: boolean): string {
  return formatCurrency(value, currency, rounded || Number.isInteger(value) ? 0 : 2);
}

function formatCurrency(value: number, currency: string, decimals: number): string {
  // Half a price is none.
  if (!Number.isFinite(value)) return "";
  const digits = { minimumFractionDigits: decimals, maximumFractionDigits: decimals };
  // The formatter throws on anything but three letters, and a price must never take its screen down.
  if (!/^[a-z]{3}$/i.test(currency)) return `${intlShape.formatNumber(value, digits)} ${currency}`.trim();
  return intlShape.formatNumber(value, { style: "currency", currency, ...digits });
}
