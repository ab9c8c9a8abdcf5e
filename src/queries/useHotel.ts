import { useQuery } from "@tanstack/react-query";

import { getHotelBySlug } from "@/api/hotels/getHotelBySlug";
import type { HotelDTO } from "@/api/schemas/hotel";

import { keepsPrevious, useGuestKey, withHonestSuccess, type HookOptions } from "./hookOptions";

export function useHotel(
  slug: string,
  options?: HookOptions<HotelDTO>,
  language?: string,
  currency?: string,
) {
  return withHonestSuccess(
    useQuery({
      queryKey: ["hotel", slug, ...useGuestKey(language, currency)],
      queryFn: () => getHotelBySlug({ slug }),
      staleTime: 30_000,
      ...keepsPrevious,
      ...options,
    }),
  );
}
