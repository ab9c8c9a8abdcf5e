import { basicAuthorization, load, type RequestDescriptor } from "../operation";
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
  load<CheckActiveUserBookingOutput>(checkActiveUserBookingRequest(input));
