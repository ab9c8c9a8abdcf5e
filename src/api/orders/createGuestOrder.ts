import { send, type RequestDescriptor } from "../operation";
import type { TunnelBookingDTO } from "../schemas/booking";
import type { OrderedOffer } from "./orderedOffer";

interface Input {
  data: OrderedOffer & {
    guestLastName: string;
    guestFirstName: string;
    /** E.164 */
    guestPhoneNumber: string;
    /** The anonymous customer's `accountId`. */
    customerUuid: string;
  };
}

export const createGuestOrderRequest = ({ data }: Input): RequestDescriptor => ({
  method: "post",
  url: "/order/guest",
  data,
});

export const createGuestOrder = (input: Input) => send<TunnelBookingDTO>(createGuestOrderRequest(input));
