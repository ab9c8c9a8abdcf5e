import { basicAuthorization, load, path, type RequestDescriptor } from "../operation";
import type { GetBookingToCancelOnlineOutput } from "../schemas/bookings";

interface Input {
  bookingReference: string;
  params: { email?: string; phoneNumber?: string };
  apiToken: string;
}

export const getBookingToCancelOnlineRequest = ({
  bookingReference,
  params,
  apiToken,
}: Input): RequestDescriptor => ({
  method: "get",
  url: path`/users/order/${bookingReference}/can-cancel`,
  params: { bookingRef: bookingReference, email: params.email, phoneNumber: params.phoneNumber },
  headers: basicAuthorization(apiToken),
});

export const getBookingToCancelOnline = (input: Input) =>
  load<GetBookingToCancelOnlineOutput>(getBookingToCancelOnlineRequest(input));
