import { load, path, type RequestDescriptor } from "../operation";
import type { ListOfferAddonsOutput } from "../schemas/offerLists";

interface Input {
  /** A rate plan's id. */
  offerId: string;
  /** `checkinDate` is "yyyy-MM-dd". */
  params: { checkinDate: string };
}

export const listOfferAddonsRequest = ({ offerId, params }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/bookings/offer/${offerId}/addons`,
  params,
});

export const listOfferAddons = (input: Input) => load<ListOfferAddonsOutput>(listOfferAddonsRequest(input));
