import { path, send, type RequestDescriptor } from "../operation";

interface Input {
  bookingUuid: string;
  data: { pciToken: string; cardType: string | null };
}

export const pciBookingCheckoutRequest = ({ bookingUuid, data }: Input): RequestDescriptor => ({
  method: "post",
  url: path`/order/${bookingUuid}/pci/checkout`,
  data,
});

export const pciBookingCheckout = (input: Input) => send<unknown>(pciBookingCheckoutRequest(input));
