import { loadRecord, path, type RequestDescriptor } from "../operation";
import type { TunnelBookingDTO } from "../schemas/booking";

interface Input {
  bookingUuid: string;
  /** `changeDate` is "yyyy-MM-dd". */
  data: { changeDate: string; origin: number };
}

export const changeDateBookingRequest = ({ bookingUuid, data }: Input): RequestDescriptor => ({
  method: "put",
  url: path`/bookings/${bookingUuid}/change-date`,
  data,
});

/** Moves a booking to another day and gives the moved booking, which may have an id of its own. */
export const changeDateBooking = (input: Input) =>
  loadRecord<TunnelBookingDTO>(changeDateBookingRequest(input), ["bookingUuid"]);
