import { path, loadRecord, type RequestDescriptor } from "../operation";
import type { TunnelBookingDTO } from "../schemas/booking";

interface Input {
  bookingUuid: string;
}

export const requestBookingPaymentRequest = ({ bookingUuid }: Input): RequestDescriptor => ({
  method: "post",
  url: path`/order/${bookingUuid}/payment-request`,
  data: {},
});

/** Opens the online payment of an order; the answer holds what the payment step needs. */
export const requestBookingPayment = (input: Input) =>
  loadRecord<TunnelBookingDTO>(requestBookingPaymentRequest(input), ["bookingUuid"]);
