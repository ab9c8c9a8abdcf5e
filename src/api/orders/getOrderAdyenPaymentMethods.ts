import { loadRecord, path, type RequestDescriptor } from "../operation";
import type { OrderAdyenPaymentMethods } from "../schemas/payments";

interface Input {
  bookingUuid: string;
}

export const getOrderAdyenPaymentMethodsRequest = ({ bookingUuid }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/order/${bookingUuid}/adyen/payment-methods`,
});

export const getOrderAdyenPaymentMethods = (input: Input) =>
  loadRecord<OrderAdyenPaymentMethods>(getOrderAdyenPaymentMethodsRequest(input), ["paymentMethods"]);
