import { useQuery } from "@tanstack/react-query";

import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import { getHotelCard, type HotelCardInput } from "@/api/search/getHotelCard";

import { useGuestKey, type HookOptions } from "./hookOptions";

export function useSearchSpecificHotel(
  { id, params, abtestTaxesAndFeesUS }: HotelCardInput,
  options?: HookOptions<HotelCardDTO>,
  language?: string,
  currency?: string,
) {
  return useQuery({
    queryKey: ["hotels", "search", id, params, abtestTaxesAndFeesUS, ...useGuestKey(language, currency)],
    queryFn: () => getHotelCard({ id, params, abtestTaxesAndFeesUS }),
    staleTime: Infinity,
    gcTime: 30_000,
    ...options,
  });
}
