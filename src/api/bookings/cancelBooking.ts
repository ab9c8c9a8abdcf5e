import { path, send, type RequestDescriptor } from "../operation";

interface Input {
  bookingUuid: string;
  /** `reasonMessage` is "" when the guest gives none. */
  data: { reasonCode: string | number; reasonMessage: string; origin: number };
}

export const cancelBookingRequest = ({ bookingUuid, data }: Input): RequestDescriptor => ({
  method: "put",
  url: path`/bookings/${bookingUuid}/cancel`,
  data,
});

export const cancelBooking = (input: Input) => send<unknown>(cancelBookingRequest(input));
