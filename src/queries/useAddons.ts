import { useQuery } from "@tanstack/react-query";

import { listOfferAddons } from "@/api/offers/listOfferAddons";
import type { ListOfferAddonsOutput } from "@/api/schemas/offerLists";

import { useGuestKey, type HookOptions } from "./hookOptions";

/** The add-ons of an offer on a day ("yyyy-MM-dd"). */
export function useAddons(
  offerId: string,
  checkinDate: string,
  language?: string,
  currency?: string,
  options?: HookOptions<ListOfferAddonsOutput>,
) {
  return useQuery({
    queryKey: ["addons", offerId, checkinDate, ...useGuestKey(language, currency)],
    queryFn: () => listOfferAddons({ offerId, params: { checkinDate } }),
    ...options,
  });
}
