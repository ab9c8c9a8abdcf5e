import { useEffect } from "react";

import { appState } from "@/platform/app-state";
import { purgeExpiredAbandonedCartActivity } from "@/services/abandoned-cart/cartActivity";

/** Lets go of an abandoned cart that has expired, at the start and whenever the guest comes back. */
export function useAbandonedCartPurge(): void {
  useEffect(() => {
    void purgeExpiredAbandonedCartActivity();
    return appState.onReturn(() => void purgeExpiredAbandonedCartActivity());
  }, []);
}
