import { useQuery } from "@tanstack/react-query";

import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import { getHotelCard, type HotelCardInput } from "@/api/search/getHotelCard";

import { useGuestKey, type HookOptions } from "./hookOptions";

/** One hotel as the list shows it. Lists and map must be able to tell it and place it, or it counts as not found. */
export function useSearchSpecificHotel(
  { id, params, abtestTaxesAndFeesUS }: HotelCardInput,
  options?: HookOptions<HotelCardDTO>,
  language?: string,
  currency?: string,
) {
  return useQuery({
    queryKey: ["hotels", "search", id, params, abtestTaxesAndFeesUS, ...useGuestKey(language, currency)],
    queryFn: async () => {
      const hotel = await getHotelCard({ id, params, abtestTaxesAndFeesUS });
      if (!hotel.id || !hotel.position) throw new Error("A hotel without id or position");
      return hotel;
    },
    staleTime: Infinity,
    gcTime: 30_000,
    ...options,
  });
}
