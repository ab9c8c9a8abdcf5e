import { mergePatch, path, send, type RequestDescriptor } from "../operation";

interface Input {
  bookingUuid: string;
}

export const updateBookingAnonymizedRequest = ({ bookingUuid }: Input): RequestDescriptor => ({
  method: "put",
  url: path`/bookings/${bookingUuid}/anonymize`,
  headers: mergePatch,
  data: { anonymize: true },
});

/** Takes a past booking out of the guest's list. */
export const updateBookingAnonymized = (input: Input) => send<unknown>(updateBookingAnonymizedRequest(input));
