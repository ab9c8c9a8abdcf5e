import { useQuery } from "@tanstack/react-query";

import { listHotelAddonCategories } from "@/api/hotels/listHotelAddonCategories";
import type { ListHotelAddonCategoriesOutput } from "@/api/schemas/hotelPage";

import type { HookOptions } from "./hookOptions";

export function useHotelAddonCategories(
  id: number | undefined,
  language: string,
  currency: string,
  options?: HookOptions<ListHotelAddonCategoriesOutput>,
) {
  return useQuery({
    queryKey: ["hotelAddons", id, currency, language],
    queryFn: () => listHotelAddonCategories({ id: id! }),
    enabled: id !== undefined,
    ...options,
  });
}
