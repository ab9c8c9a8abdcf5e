import { basicAuthorization, send, type RequestDescriptor } from "../operation";
import type { TunnelBookingDTO } from "../schemas/booking";
import type { OrderedOffer } from "./orderedOffer";

interface Input {
  data: OrderedOffer;
  apiToken: string;
}

export const createCustomerOrderRequest = ({ data, apiToken }: Input): RequestDescriptor => ({
  method: "post",
  url: "/order",
  headers: basicAuthorization(apiToken),
  data,
});

export const createCustomerOrder = (input: Input) =>
  send<TunnelBookingDTO>(createCustomerOrderRequest(input));
