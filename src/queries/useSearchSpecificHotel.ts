import { useQuery } from "@tanstack/react-query";

import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import { getHotelCard, type HotelCardInput } from "@/api/search/getHotelCard";
import { getUserCurrentTime } from "@/i18n/dates";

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
      // Asked for again hours later, it has other hours left.
      const userCurrentTime = getUserCurrentTime(params ?? {}, new Date());
      const hotel = await getHotelCard({ id, params: { ...params, userCurrentTime }, abtestTaxesAndFeesUS });
      if (!hotel.id || !hotel.position) throw new Error("A hotel without id or position");
      return hotel;
    },
    staleTime: Infinity,
    gcTime: 30_000,
    ...options,
  });
}
