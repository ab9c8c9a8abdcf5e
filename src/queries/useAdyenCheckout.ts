/** What the checkout vendor needs for an order: the methods that its server offers, and the vendor's settings. */
import { useQuery } from "@tanstack/react-query";

import { getBookingAdyenConfig } from "@/api/orders/getBookingAdyenConfig";
import { getOrderAdyenPaymentMethods } from "@/api/orders/getOrderAdyenPaymentMethods";

export function useAdyenPaymentMethods(bookingUuid: string, language: string, currency: string) {
  return useQuery({
    queryKey: ["adyenPaymentMethods", bookingUuid, language, currency],
    queryFn: () => getOrderAdyenPaymentMethods({ bookingUuid }),
    meta: { errorMessage: "Error while fetching Adyen payment methods" },
  });
}

/** The same for every order. */
export function useAdyenConfig(bookingUuid: string) {
  return useQuery({
    queryKey: ["adyenConfig"],
    queryFn: () => getBookingAdyenConfig({ bookingUuid }),
    meta: { errorMessage: "Error while fetching Adyen config" },
  });
}
