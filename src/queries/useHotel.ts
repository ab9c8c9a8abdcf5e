import { useQuery } from "@tanstack/react-query";

import { getHotelBySlug } from "@/api/hotels/getHotelBySlug";
import type { HotelDTO } from "@/api/schemas/hotel";

import {
  keepsPrevious,
  KEY_CURRENCY,
  KEY_LANGUAGE,
  withHonestSuccess,
  type HookOptions,
} from "./hookOptions";

export function useHotel(
  slug: string,
  options?: HookOptions<HotelDTO>,
  language: string = KEY_LANGUAGE,
  currency: string = KEY_CURRENCY,
) {
  return withHonestSuccess(
    useQuery({
      queryKey: ["hotel", slug, language, currency],
      queryFn: () => getHotelBySlug({ slug }),
      staleTime: 30_000,
      ...keepsPrevious,
      ...options,
    }),
  );
}
