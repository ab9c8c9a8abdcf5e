import { path, send, type RequestDescriptor } from "../operation";

interface Input {
  bookingUuid: string;
}

export const declareNoShowDisputedRequest = ({ bookingUuid }: Input): RequestDescriptor => ({
  method: "patch",
  url: path`/bookings/${bookingUuid}/declare-no-show-disputed`,
  data: {},
});

export const declareNoShowDisputed = (input: Input) => send<unknown>(declareNoShowDisputedRequest(input));
