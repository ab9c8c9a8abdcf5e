import { getBaseClient } from "../clients";
import { path, type RequestDescriptor } from "../operation";

interface Input {
  bookingUuid: string;
  data: object;
}

export const updatePciBookingTokenRequest = ({ bookingUuid, data }: Input): RequestDescriptor => ({
  method: "patch",
  url: path`/bookings/${bookingUuid}/pci/update-pci-booking-token`,
  data,
});

/** Gives the whole answer, its status and headers included. */
export const updatePciBookingToken = async (input: Input) =>
  getBaseClient().request<unknown>(updatePciBookingTokenRequest(input));
