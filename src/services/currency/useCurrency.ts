import type { CurrencyCode } from "@/constants/currencies";
import { useSearchParamStore } from "@/stores/useSearchParamStore";
import { useUserStore } from "@/stores/useUserStore";

import { changeSearch } from "../search/changeSearch";

/** The prices that the guest filters by go: nobody knows what they are in the new currency. */
function updateCurrency(currency: CurrencyCode): void {
  const user = useUserStore.getState();
  if (currency === user.currency) return;
  const { lower, upper } = useSearchParamStore.getState().searchParams;
  if ((lower ?? upper) !== undefined) {
    changeSearch(undefined, (params) => ({ ...params, lower: undefined, upper: undefined, currentPage: 0 }));
  }
  user.setCurrency(currency);
}

export function useCurrency() {
  const currency = useUserStore((state) => state.currency);
  return { currency, updateCurrency };
}
