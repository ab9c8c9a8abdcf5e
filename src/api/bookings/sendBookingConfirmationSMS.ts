import { path, send, type RequestDescriptor } from "../operation";

interface Input {
  bookingUuid: string;
}

export const sendBookingConfirmationSMSRequest = ({ bookingUuid }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/bookings/${bookingUuid}/confirmation/sms`,
});

export const sendBookingConfirmationSMS = (input: Input) =>
  send<unknown>(sendBookingConfirmationSMSRequest(input));
