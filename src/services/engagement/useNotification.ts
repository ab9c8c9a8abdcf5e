import { GOALS_IDS, trackKameleoon } from "@/analytics/experiments/goals";
import { captureSentryError } from "@/errors/captureSentryError";
import { permissions } from "@/platform/permissions";
import { push } from "@/platform/push";
import type { PushChannel } from "@/platform/push/types";

import { registerBrazePushToken, startForNotifications } from "@/vendors/engagement/braze";

/** Where Android shows a notification that names no channel of its own. */
const CHANNEL: PushChannel = {
  id: "Braze Fallback Channel",
  name: "Braze Fallback Channel",
  importance: "high",
  sound: false,
};

/** Asks the guest; true only when notifications are allowed in full. */
export async function requestNotificationPermissions(): Promise<boolean> {
  const status = await permissions.request("notifications");
  if (status === "granted" || status === "limited") {
    trackKameleoon(GOALS_IDS.NOTIFICATION_PERMISSION_ACCEPTED);
    startForNotifications();
    await registerBrazePushToken();
  } else if (status === "denied" || status === "blocked") {
    trackKameleoon(GOALS_IDS.NOTIFICATION_PERMISSION_DENIED);
  }
  await push
    .setChannel(CHANNEL)
    .catch((error: unknown) => captureSentryError(error, "Setting the notification channel"));
  return status === "granted";
}

export const useNotification = () => ({ requestNotificationPermissions });
