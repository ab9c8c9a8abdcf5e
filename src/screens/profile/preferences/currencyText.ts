import { CURRENCIES_LABEL, CURRENCIES_SYMBOLS, type CurrencyCode } from "@/constants/currencies";

/** "EUR (€) Euro". */
export const currencyText = (code: CurrencyCode): string =>
  `${code} (${CURRENCIES_SYMBOLS[code]}) ${CURRENCIES_LABEL[code]}`;
