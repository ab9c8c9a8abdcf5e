/** The currencies that the app knows, in the order of the picker. */
const CURRENCY_TABLE = {
  EUR: { label: "Euro", symbol: "€" },
  CHF: { label: "Swiss franc", symbol: "CHF" },
  GBP: { label: "British pound", symbol: "£" },
  USD: { label: "United States dollar", symbol: "$" },
  CAD: { label: "Canadian dollar", symbol: "$" },
  BRL: { label: "Brazilian real", symbol: "R$" },
  AED: { label: "United Arab Emirates dirham", symbol: "د.إ" },
  SGD: { label: "Singapore dollar", symbol: "$" },
  AUD: { label: "Australian dollar", symbol: "$" },
  ZAR: { label: "South African rand", symbol: "R" },
  HKD: { label: "Hong Kong dollar", symbol: "HK$" },
  RUB: { label: "Russian ruble", symbol: "₽" },
  CZK: { label: "Czech koruna", symbol: "Kč" },
  SAR: { label: "Saudi riyal", symbol: "SAR" },
  QAR: { label: "Qatari riyal", symbol: "QR" },
  OMR: { label: "Omani rial", symbol: "R.O." },
  BHD: { label: "Bahraini dinar", symbol: "BD" },
  TWD: { label: "New Taiwan dollar", symbol: "NT$" },
  KRW: { label: "South Korean won", symbol: "₩" },
  JPY: { label: "Japanese yen", symbol: "¥" },
  SEK: { label: "Swedish krona", symbol: "kr" },
  THB: { label: "Thai baht", symbol: "฿" },
  NZD: { label: "New Zealand dollar", symbol: "NZ$" },
} as const;

export type CurrencyCode = keyof typeof CURRENCY_TABLE;

export const CURRENCIES = Object.keys(CURRENCY_TABLE) as readonly CurrencyCode[];

export const isCurrencyCode = (value: unknown): value is CurrencyCode =>
  CURRENCIES.some((code) => code === value);

function column<Field extends "label" | "symbol">(field: Field): Record<CurrencyCode, string> {
  return Object.fromEntries(
    CURRENCIES.map((code): [string, string] => [code, CURRENCY_TABLE[code][field]]),
  ) as Record<CurrencyCode, string>;
}

export const CURRENCIES_LABEL = column("label");
export const CURRENCIES_SYMBOLS = column("symbol");
