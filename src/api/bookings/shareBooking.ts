import { path, send, type RequestDescriptor } from "../operation";

interface Input {
  uuid: string;
  data: {
    /** The picture of the card, if any. */
    templateId?: number;
    toFirstname: string;
    toLastname: string;
    toEmail: string;
    fromFirstname: string;
    message: string;
    showPrice: boolean;
  };
}

export const shareBookingRequest = ({ uuid, data }: Input): RequestDescriptor => ({
  method: "post",
  url: path`/bookings/${uuid}/share`,
  data,
});

export const shareBooking = (input: Input) => send<unknown>(shareBookingRequest(input));
