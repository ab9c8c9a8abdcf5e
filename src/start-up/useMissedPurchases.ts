import { useEffect } from "react";

import { captureSentryError } from "@/errors/captureSentryError";
import { appState } from "@/platform/app-state";
import { listUntold } from "@/services/bookings/confirmations";
import { vendorReturns } from "@/services/links/vendorReturns";
import { useAuthStore } from "@/stores/useAuthStore";
import { useOpenOrdersStore } from "@/stores/useOpenOrdersStore";

/**
 * Tells guests what became of an order that they left, and the services of purchases whose confirmation never came: at the
 * start, whenever the guest comes back, also from a bank whose page was given up, and when they sign in.
 */
export function useMissedPurchases(isReady: boolean): void {
  useEffect(() => {
    if (!isReady) return;
    void tell();
    const stopWatching = appState.onReturn(() => void tell());
    const stopListening = useAuthStore.subscribe(({ data }, before) => {
      if (data && data.user.uuid !== before.data?.user.uuid) void tell();
    });
    const stopFinishing = vendorReturns.onLeft(() => void finish());
    return () => {
      stopWatching();
      stopListening();
      stopFinishing();
    };
  }, [isReady]);
}

async function finish(): Promise<void> {
  try {
    const { finishReturned } = await import("@/screens/tunnel/payment/record/payments");
    await finishReturned();
  } catch (error) {
    captureSentryError(error, "Finishing a payment after its bank's page");
  }
}

async function tell(): Promise<void> {
  await useOpenOrdersStore.whenLoaded;
  const hasOrders = useOpenOrdersStore.getState().payments.length > 0;
  if (!hasOrders && listUntold(Date.now()).length === 0) return;
  try {
    const { tellMissedPurchases } = await import("@/screens/tunnel/confirmation/tellMissedPurchases");
    await tellMissedPurchases();
  } catch (error) {
    captureSentryError(error, "Telling missed purchases");
  }
}
