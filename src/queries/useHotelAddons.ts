import { useQuery } from "@tanstack/react-query";

import { getHotelAddonsByCategory } from "@/api/hotels/getHotelAddonsByCategory";
import type { GetHotelAddonsByCategoryOutput } from "@/api/schemas/hotelPage";

import { useGuestKey, type HookOptions } from "./hookOptions";

export function useHotelAddons(
  hotelId: number,
  categoryId: number,
  options?: HookOptions<GetHotelAddonsByCategoryOutput>,
) {
  return useQuery({
    queryKey: ["hotel-addons-by-category", hotelId, categoryId, ...useGuestKey()],
    queryFn: () => getHotelAddonsByCategory({ hotelId, categoryId }),
    ...options,
  });
}
