import { useQuery } from "@tanstack/react-query";

import { listHotelAvailabilities } from "@/api/hotels/listHotelAvailabilities";
import type { ListHotelAvailabilitiesOutput } from "@/api/schemas/hotelPage";

import { useGuestKey, type HookOptions } from "./hookOptions";

/** The availability calendar of a hotel, or of one of its offers. It holds no text, so the language doesn't matter. */
export function useHotelAvailabilities(
  id: number,
  offerId: string | undefined,
  _language?: string,
  currency?: string,
  options?: HookOptions<ListHotelAvailabilitiesOutput>,
) {
  return useQuery({
    queryKey: ["hotel-availabilities", id, offerId, useGuestKey(undefined, currency)[1]],
    queryFn: () => listHotelAvailabilities({ id, params: { offerId, withPrice: true } }),
    ...options,
  });
}
