import { useEffect } from "react";

import { useAuthStore } from "@/stores/useAuthStore";
import { useOpenOrdersStore } from "@/stores/useOpenOrdersStore";

import { useCheckout } from "../../checkout/CheckoutProvider";
import { openConfirmation } from "../../openConfirmation";
import { payments } from "./payments";

/** Who has paid without having seen it, and begins anew, gets the booking that stands. */
export function useEarlierPayment(): void {
  const checkout = useCheckout();
  useEffect(() => {
    async function find() {
      await Promise.all([useAuthStore.whenLoaded, useOpenOrdersStore.whenLoaded]);
      const booked = await payments.findBooked();
      if (booked && checkout.isOpen()) {
        openConfirmation(booked.bookingUuid, booked.offerType, { isPaid: true });
      }
    }
    // Where nobody can tell yet, the payment asks again before it begins.
    find().catch(() => undefined);
  }, [checkout]);
}
