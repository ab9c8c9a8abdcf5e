import { loadRecord, path, type RequestDescriptor } from "../operation";
import type { TunnelBookingDTO } from "../schemas/booking";

interface Input {
  bookingUuid: string;
  data: {
    /** Quantities by add-on id, every add-on of the offer included. */
    addons: Record<string, number>;
    /** false: only price the booking with these quantities. */
    persist: boolean;
  };
}

export const updateAddonsBookingRequest = ({ bookingUuid, data }: Input): RequestDescriptor => ({
  method: "put",
  url: path`/bookings/${bookingUuid}/addons`,
  data,
});

export const updateAddonsBooking = (input: Input) =>
  loadRecord<TunnelBookingDTO>(updateAddonsBookingRequest(input), ["bookingUuid"]);
