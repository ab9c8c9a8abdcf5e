import { stripeBookingCheckout } from "@/api/orders/stripeBookingCheckout";
import { captureSentryError } from "@/errors/captureSentryError";
import { languageOf, useUserStore } from "@/stores/useUserStore";

import type { Checkout } from "./payByCard";

/** Tells the server of one order's payment. `context` names it to the crash reporter, should that fail. */
export const cardCheckout =
  (bookingUuid: string, context: string): Checkout =>
  async (data) => {
    const guest = useUserStore.getState();
    const [userLanguage, userCurrency] = [languageOf(guest), guest.currency];
    try {
      return await stripeBookingCheckout({ bookingUuid, userLanguage, userCurrency, data });
    } catch (error) {
      captureSentryError(error, context);
      throw error;
    }
  };
