import { useEffect } from "react";

import { askForNotifications } from "@/services/engagement/askForNotifications";

/** As soon as `isReady`. */
export function usePushPermission(isReady: boolean): void {
  useEffect(() => {
    if (isReady) askForNotifications();
  }, [isReady]);
}
