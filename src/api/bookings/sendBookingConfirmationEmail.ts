import { path, send, type RequestDescriptor } from "../operation";

interface Input {
  bookingUuid: string;
  data: { email: string };
}

export const sendBookingConfirmationEmailRequest = ({ bookingUuid, data }: Input): RequestDescriptor => ({
  method: "put",
  url: path`/bookings/${bookingUuid}/confirmation-email`,
  data,
});

export const sendBookingConfirmationEmail = (input: Input) =>
  send<unknown>(sendBookingConfirmationEmailRequest(input));
