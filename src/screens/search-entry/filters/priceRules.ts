/** How slider, price fields and search record agree on the price filter. All prices are in units of the currency. */
import type { PriceDTO } from "@/api/schemas/values";
import type { SearchParams } from "@/constants/searchParams";
import { toWesternDigits } from "@/design-system/inputs/westernDigits";
import { getPriceAsNumber } from "@/i18n/money";

/** What the slider offers. Its end means "no highest price", so that dearer hotels are never hidden by it. */
export interface PriceRange {
  min: number;
  max: number;
}

/** The two prices as shown; one is absent while its field is empty. */
export interface Prices {
  lower?: number;
  upper?: number;
}

interface CountedRange {
  min?: PriceDTO | null;
  max?: PriceDTO | null;
}

/** Nothing without both ends. The highest price is rounded, and yet no lower than the lowest. */
export function toPriceRange(range: CountedRange | null | undefined): PriceRange | undefined {
  const min = getPriceAsNumber(range?.min);
  const max = getPriceAsNumber(range?.max);
  if (min === undefined || max === undefined) return undefined;
  return { min, max: Math.max(min, Math.round(max)) };
}

/** A link may have brought a price as text. */
function toPrice(value: unknown): number | undefined {
  const price = Number(value ?? NaN);
  return Number.isFinite(price) ? price : undefined;
}

/** What is typed and not confirmed yet stands over the search's own prices. */
export function getShownPrices(params: SearchParams, typed: Prices, range: PriceRange): Prices {
  const upper = toPrice(params.upper);
  return {
    lower: toPrice(params.lower) ?? range.min,
    upper: upper ? Math.round(upper) : range.max,
    ...typed,
  };
}

/**
 * Of the prices that the guest has changed. At the ends of the slider they aren't filters: there, the next city's cheaper
 * and dearer hotels count too. A highest price of 0 is none.
 */
export function toPriceFilter(changed: Prices, range: PriceRange): Prices {
  const filter: Prices = {};
  if ("lower" in changed) {
    const { lower = 0 } = changed;
    // As both are written: a guest who types the price at the start means the start.
    const isAtStart = Math.round(lower) === Math.round(range.min);
    filter.lower = isAtStart ? undefined : lower;
  }
  if ("upper" in changed) {
    const { upper } = changed;
    filter.upper = upper && upper < range.max ? upper : undefined;
  }
  return filter;
}

/** The whole number that a typed text begins with. */
export function readPrice(text: string): number | undefined {
  const price = Number.parseInt(toWesternDigits(text), 10);
  return Number.isNaN(price) ? undefined : price;
}
