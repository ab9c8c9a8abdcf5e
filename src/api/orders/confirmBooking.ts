import { path, send, type RequestDescriptor } from "../operation";
import type { TunnelBookingDTO } from "../schemas/booking";

interface Input {
  bookingUuid: string;
}

export const confirmBookingRequest = ({ bookingUuid }: Input): RequestDescriptor => ({
  method: "post",
  url: path`/order/${bookingUuid}/confirm`,
  data: {},
});

/** Confirms an order that needs neither online payment nor a code by SMS. */
export const confirmBooking = (input: Input) => send<TunnelBookingDTO>(confirmBookingRequest(input));
