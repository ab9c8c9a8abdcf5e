import { useEffect } from "react";

import { requestNotificationPermissions } from "@/services/engagement/useNotification";

export function usePushPermission(isAsked: boolean): void {
  useEffect(() => {
    if (isAsked) void requestNotificationPermissions();
  }, [isAsked]);
}
