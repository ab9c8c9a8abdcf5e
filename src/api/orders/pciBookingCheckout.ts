import { path, PAYMENT_TIME_LIMIT, send, type RequestDescriptor } from "../operation";

interface Input {
  bookingUuid: string;
  data: { pciToken: string; cardType: string | null };
}

export const pciBookingCheckoutRequest = ({ bookingUuid, data }: Input): RequestDescriptor => ({
  method: "post",
  url: path`/order/${bookingUuid}/pci/checkout`,
  data,
  timeout: PAYMENT_TIME_LIMIT,
});

export const pciBookingCheckout = (input: Input) => send<unknown>(pciBookingCheckoutRequest(input));
