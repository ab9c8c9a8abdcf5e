import { isHttpFailure } from "../clients";
import { basicAuthorization, loadRecord, type RequestDescriptor } from "../operation";
import type { ListUserBookingsOutput } from "../schemas/users";

interface Input {
  apiToken: string;
  /** Dates are "yyyy-MM-dd"; pages count from 1. */
  params: { "checkout-before"?: string; "checkin-after"?: string; page?: number; limit?: number };
}

export const listUserBookingsRequest = ({ apiToken, params }: Input): RequestDescriptor => ({
  method: "get",
  url: "/users/orders",
  headers: basicAuthorization(apiToken),
  params,
});

/** One page of the user's bookings; a failure rejects. For lists that must tell a failure from "no bookings". */
export const loadUserBookings = (input: Input) =>
  loadRecord<ListUserBookingsOutput>(listUserBookingsRequest(input), ["bookings", "pagination"]);

/** Never rejects: a failure gives its HTTP status, or 0 when no answer arrived. Callers take it for "no bookings". */
export const listUserBookings = (input: Input): Promise<ListUserBookingsOutput | number> =>
  loadUserBookings(input).catch((error: unknown) => (isHttpFailure(error) && error.response?.status) || 0);
