import { useQuery } from "@tanstack/react-query";

import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import { getHotelCard, type HotelCardInput } from "@/api/search/getHotelCard";

import { KEY_CURRENCY, KEY_LANGUAGE, type HookOptions } from "./hookOptions";

export function useSearchSpecificHotel(
  { id, params, abtestTaxesAndFeesUS }: HotelCardInput,
  options?: HookOptions<HotelCardDTO>,
  language: string = KEY_LANGUAGE,
  currency: string = KEY_CURRENCY,
) {
  return useQuery({
    queryKey: ["hotels", "search", id, params, abtestTaxesAndFeesUS, language, currency],
    queryFn: () => getHotelCard({ id, params, abtestTaxesAndFeesUS }),
    staleTime: Infinity,
    gcTime: 30_000,
    ...options,
  });
}
