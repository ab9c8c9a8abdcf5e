import { useQuery } from "@tanstack/react-query";

import { listHotelAvailabilities } from "@/api/hotels/listHotelAvailabilities";
import type { ListHotelAvailabilitiesOutput } from "@/api/schemas/hotelPage";

import type { HookOptions } from "./hookOptions";

/** On which dates the hotel has offers of any kind, without their prices. */
export function useHotelCalendar(
  id: number | undefined,
  language: string,
  currency: string,
  options?: HookOptions<ListHotelAvailabilitiesOutput>,
) {
  return useQuery({
    queryKey: ["hotelAvailabilities", id, currency, language],
    queryFn: () => listHotelAvailabilities({ id: id!, params: {} }),
    enabled: id !== undefined,
    ...options,
  });
}
