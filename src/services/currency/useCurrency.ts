import { useUserStore } from "@/stores/useUserStore";

export function useCurrency() {
  const currency = useUserStore((state) => state.currency);
  const updateCurrency = useUserStore((state) => state.setCurrency);
  return { currency, updateCurrency };
}
