import { path, send, type RequestDescriptor } from "../operation";
import type { TunnelBookingDTO } from "../schemas/booking";

interface Input {
  bookingUuid: string;
  data: { confirmationCode: string };
}

export const confirmSMSCodeBookingRequest = ({ bookingUuid, data }: Input): RequestDescriptor => ({
  method: "post",
  url: path`/order/${bookingUuid}/confirm-sms`,
  data,
});

export const confirmSMSCodeBooking = (input: Input) =>
  send<TunnelBookingDTO>(confirmSMSCodeBookingRequest(input));
