import { path, loadRecord, type RequestDescriptor } from "../operation";
import type { TunnelBookingDTO } from "../schemas/booking";

interface Input {
  bookingUuid: string;
  /** The new quantity, not the change; 0 removes the add-on. */
  data: { addonId: string; quantity: number };
}

export const setAddonBookingRequest = ({ bookingUuid, data }: Input): RequestDescriptor => ({
  method: "put",
  url: path`/order/${bookingUuid}/addon`,
  data,
});

export const setAddonBooking = (input: Input) =>
  loadRecord<TunnelBookingDTO>(setAddonBookingRequest(input), ["bookingUuid"]);
