/** Prices are kept in euro cents and given in the currency that the caller asks for. */
import type { PriceDTO } from "@/api/schemas/values";

/** Units for one euro, minor units of one unit, and the step to which prices are rounded, in units. */
// prettier-ignore
const CURRENCIES: Record<string, [rate: number, divisor: number, step: number]> = {
  EUR: [1, 100, 1], CHF: [0.95, 100, 1], GBP: [0.86, 100, 1], USD: [1.1, 100, 1], CAD: [1.5, 100, 1], BRL: [6, 100, 5],
  AED: [4.05, 100, 5], SGD: [1.46, 100, 1], AUD: [1.67, 100, 1], ZAR: [20, 100, 10], HKD: [8.6, 100, 10], RUB: [100, 100, 50],
  CZK: [25, 100, 10], SAR: [4.1, 100, 5], QAR: [4, 100, 5], OMR: [0.42, 1000, 0.5], BHD: [0.41, 1000, 0.5], TWD: [35, 100, 10],
  KRW: [1480, 1, 1000], JPY: [162, 1, 100], SEK: [11.3, 100, 5], THB: [39, 100, 10], NZD: [1.8, 100, 1],
};

const currencyOf = (code: string) => CURRENCIES[code] ?? CURRENCIES.EUR!;

/** Rounded as a hotel would write it. An amount that isn't nothing never becomes nothing. */
export function price(euroCents: number, currency: string): PriceDTO {
  const [rate, divisor, step] = currencyOf(currency);
  const steps = Math.round(((euroCents / 100) * rate) / step);
  const amount = (euroCents > 0 ? Math.max(1, steps) : 0) * step * divisor;
  return { amount, subunitDivisor: divisor, currency: currency in CURRENCIES ? currency : "EUR" };
}

export const nothing = (currency: string): PriceDTO => price(0, currency);

export function plus(first: PriceDTO, ...others: PriceDTO[]): PriceDTO {
  return { ...first, amount: others.reduce((sum, other) => sum + other.amount, first.amount) };
}

export const minus = (first: PriceDTO, second: PriceDTO): PriceDTO => ({
  ...first,
  amount: first.amount - second.amount,
});

/** A share of a price, to the minor unit. */
export const times = (amount: PriceDTO, factor: number): PriceDTO => ({
  ...amount,
  amount: Math.round(amount.amount * factor),
});

/** A share of a price, in whole units where the currency has minor ones. */
export function roughly(amount: PriceDTO, factor: number): PriceDTO {
  const unit = amount.subunitDivisor;
  return { ...amount, amount: Math.round((amount.amount * factor) / unit) * unit };
}

export const units = (amount: PriceDTO): number => amount.amount / amount.subunitDivisor;
