import { withAddonKeys, type OfferChoice } from "../bookings/offerChoice";
import { load, type RequestDescriptor } from "../operation";
import type { TunnelBookingDTO } from "../schemas/booking";

interface Input {
  params: OfferChoice & { ratePlanUuid: string };
}

export const getTemporaryOrder2Request = ({ params }: Input): RequestDescriptor => ({
  method: "get",
  url: "/order/preview",
  params: withAddonKeys(params),
});

/** What an order of this offer would look like, before any order exists. */
export const getTemporaryOrder2 = (input: Input) => load<TunnelBookingDTO>(getTemporaryOrder2Request(input));
