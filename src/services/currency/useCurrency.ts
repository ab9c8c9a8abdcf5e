import { useEffect } from "react";

import { setDefaultHeader } from "@/api/clients";
import type { CurrencyCode } from "@/constants/currencies";
import { useUserStore } from "@/stores/useUserStore";

/** Every later request of both APIs asks for prices in this currency. */
export function setCurrency(currency: string): void {
  setDefaultHeader("X-Zelmor-Currency", currency);
}

function updateCurrency(currency: CurrencyCode): void {
  useUserStore.getState().setCurrency(currency);
  setCurrency(currency);
}

export function useCurrency() {
  const currency = useUserStore((state) => state.currency);

  useEffect(() => {
    if (currency) setCurrency(currency);
  }, [currency]);

  return { currency, updateCurrency };
}
