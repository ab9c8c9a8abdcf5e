import { mergePatch, path, send, type RequestDescriptor } from "../operation";

interface Input {
  bookingUuid: string;
  data: { arrivalTime: string; comment?: string; progressWorkflow?: boolean };
}

export const updateSpecialRequestRequest = ({ bookingUuid, data }: Input): RequestDescriptor => ({
  method: "patch",
  url: path`/bookings/${bookingUuid}/special-request`,
  headers: mergePatch,
  data: {
    arrivalTime: data.arrivalTime,
    comment: data.comment ?? "",
    progressWorkflow: data.progressWorkflow ?? true,
  },
});

export const updateSpecialRequest = (input: Input) => send<unknown>(updateSpecialRequestRequest(input));
