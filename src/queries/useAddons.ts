import { useQuery } from "@tanstack/react-query";

import { listOfferAddons } from "@/api/offers/listOfferAddons";
import type { ListOfferAddonsOutput } from "@/api/schemas/offerLists";

import { KEY_CURRENCY, KEY_LANGUAGE, type HookOptions } from "./hookOptions";

/** The add-ons of an offer on a day ("yyyy-MM-dd"). */
export function useAddons(
  offerId: string,
  checkinDate: string,
  language: string = KEY_LANGUAGE,
  currency: string = KEY_CURRENCY,
  options?: HookOptions<ListOfferAddonsOutput>,
) {
  return useQuery({
    queryKey: ["addons", offerId, checkinDate, language, currency],
    queryFn: () => listOfferAddons({ offerId, params: { checkinDate } }),
    ...options,
  });
}
