import { path, send, TIME_LIMIT, type RequestDescriptor } from "../operation";

interface Input {
  bookingUuid: string;
}

export const sendBookingConfirmationSMSRequest = ({ bookingUuid }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/bookings/${bookingUuid}/confirmation/sms`,
  // Told too early that it failed, the guest would ask for a second message.
  timeout: TIME_LIMIT,
});

export const sendBookingConfirmationSMS = (input: Input) =>
  send<unknown>(sendBookingConfirmationSMSRequest(input));
