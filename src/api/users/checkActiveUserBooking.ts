import { basicAuthorization, loadRecord, type RequestDescriptor } from "../operation";
import type { CheckActiveUserBookingOutput } from "../schemas/users";

interface Input {
  apiToken: string;
}

export const checkActiveUserBookingRequest = ({ apiToken }: Input): RequestDescriptor => ({
  method: "get",
  url: "/users/active-orders",
  headers: basicAuthorization(apiToken),
});

export const checkActiveUserBooking = (input: Input) =>
  loadRecord<CheckActiveUserBookingOutput>(checkActiveUserBookingRequest(input), ["has_future_bookings"]);
