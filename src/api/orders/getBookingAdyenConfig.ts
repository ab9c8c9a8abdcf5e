import { loadRecord, path, type RequestDescriptor } from "../operation";
import type { BookingAdyenConfig } from "../schemas/payments";

interface Input {
  bookingUuid: string;
}

export const getBookingAdyenConfigRequest = ({ bookingUuid }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/order/${bookingUuid}/adyen/config`,
});

export const getBookingAdyenConfig = (input: Input) =>
  loadRecord<BookingAdyenConfig>(getBookingAdyenConfigRequest(input), ["clientKey"]);
