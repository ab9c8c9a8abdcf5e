import { useQuery } from "@tanstack/react-query";

import { getGiftCardDiscount } from "@/api/gift-cards/getGiftCardDiscount";
import type { ListGiftCardDiscountOutput } from "@/api/schemas/giftCards";

import type { HookOptions } from "./hookOptions";

export function useGiftCardDiscount(options?: HookOptions<ListGiftCardDiscountOutput>) {
  return useQuery({ queryKey: ["gift-card-discount"], queryFn: getGiftCardDiscount, ...options });
}
