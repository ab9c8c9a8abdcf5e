import { requestNotificationPermissions } from "./useNotification";

let hasAsked = false;

/**
 * Once a launch, whichever screen comes to it first: both onboardings lead to the tabs, and a new language mounts all
 * of them anew. A guest who has just said no isn't to be asked again, and Android takes a second no for the last.
 */
export function askForNotifications(): void {
  if (hasAsked) return;
  hasAsked = true;
  void requestNotificationPermissions();
}
