import { loadRecord, path, type RequestDescriptor } from "../operation";
import type { GetBookingToCancelOfflineOutput } from "../schemas/bookings";

interface Input {
  bookingReference: string;
  params: { email?: string; phoneNumber?: string };
}

export const getBookingToCancelOfflineRequest = ({ bookingReference, params }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/order/${bookingReference}/can-cancel`,
  params: { bookingRef: bookingReference, email: params.email, phoneNumber: params.phoneNumber },
});

/** Finds a booking by its reference and the e-mail address or phone number that it was made with. */
export const getBookingToCancelOffline = (input: Input) =>
  loadRecord<GetBookingToCancelOfflineOutput>(getBookingToCancelOfflineRequest(input), ["bookingUuid"]);
