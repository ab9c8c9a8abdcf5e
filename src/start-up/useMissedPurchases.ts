import { useEffect } from "react";

import { captureSentryError } from "@/errors/captureSentryError";
import { appState } from "@/platform/app-state";
import { listUntold } from "@/services/bookings/confirmations";

/** Tells the services of purchases whose confirmation never came, at the start and whenever the guest comes back. */
export function useMissedPurchases(isReady: boolean): void {
  useEffect(() => {
    if (!isReady) return;
    void tell();
    return appState.subscribe((state) => {
      if (state === "active") void tell();
    });
  }, [isReady]);
}

async function tell(): Promise<void> {
  if (listUntold(Date.now()).length === 0) return;
  try {
    const { tellMissedPurchases } = await import("@/screens/tunnel/confirmation/tellMissedPurchases");
    await tellMissedPurchases();
  } catch (error) {
    captureSentryError(error, "Telling missed purchases");
  }
}
