import { useQuery } from "@tanstack/react-query";

import { listHotelRatePlans } from "@/api/hotels/listHotelRatePlans";
import type { ListHotelRatePlansOutput } from "@/api/schemas/hotelPage";

import { keepsPrevious, useGuestKey, withHonestSuccess, type HookOptions } from "./hookOptions";

interface Input {
  id: number;
  /** `checkinDate` is "yyyy-MM-dd". */
  params?: { checkinDate?: string };
  userCurrency?: string;
  userLanguage?: string;
  options?: HookOptions<ListHotelRatePlansOutput>;
}

export function useHotelRatePlans({ id, params, userCurrency, userLanguage, options }: Input) {
  return withHonestSuccess(
    useQuery({
      queryKey: ["rate-plans", id, params ?? null, ...useGuestKey(userLanguage, userCurrency)],
      queryFn: () => listHotelRatePlans({ id, params: params ?? {} }),
      staleTime: 60_000,
      ...keepsPrevious,
      ...options,
    }),
  );
}
