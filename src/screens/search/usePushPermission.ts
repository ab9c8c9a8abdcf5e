import { useEffect } from "react";

import { requestNotificationPermissions } from "@/services/engagement/useNotification";

let hasAsked = false;

/**
 * Once a launch, as soon as `isReady`: a new language and the arrival of the home page mount the first tab anew, and
 * a guest who has just said no isn't to be asked again.
 */
export function usePushPermission(isReady: boolean): void {
  useEffect(() => {
    if (!isReady || hasAsked) return;
    hasAsked = true;
    void requestNotificationPermissions();
  }, [isReady]);
}
