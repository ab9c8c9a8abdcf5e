import { mergePatch, path, send, type RequestDescriptor } from "../operation";

interface Input {
  bookingUuid: string;
  data: object;
}

export const updateBookingContextDataRequest = ({ bookingUuid, data }: Input): RequestDescriptor => ({
  method: "patch",
  url: path`/booking/${bookingUuid}/update-context-data`,
  headers: mergePatch,
  data,
});

export const updateBookingContextData = (input: Input) =>
  send<unknown>(updateBookingContextDataRequest(input));
