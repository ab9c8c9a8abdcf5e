import { useQuery } from "@tanstack/react-query";

import { listHotelTaxesAndFees } from "@/api/hotels/listHotelTaxesAndFees";
import type { ListHotelTaxesAndFeesOutput } from "@/api/schemas/hotelPage";

import type { HookOptions } from "./hookOptions";

/** `checkinDate` is "yyyy-MM-dd". */
export function useHotelTaxesAndFees(
  id: number,
  checkinDate: string,
  currency: string,
  options?: HookOptions<ListHotelTaxesAndFeesOutput>,
) {
  return useQuery({
    queryKey: ["hotel-taxes-and-fees", id, checkinDate, currency],
    queryFn: () => listHotelTaxesAndFees({ id, params: { checkinDate } }),
    ...options,
  });
}
