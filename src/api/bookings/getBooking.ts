import { loadRecord, path, type RequestDescriptor } from "../operation";
import type { TunnelBookingDTO } from "../schemas/booking";

interface Input {
  bookingUUID: string;
}

export const getBookingRequest = ({ bookingUUID }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/tunnel/booking/${bookingUUID}`,
});

export const getBooking = (input: Input) =>
  loadRecord<TunnelBookingDTO>(getBookingRequest(input), ["bookingUuid"]);
