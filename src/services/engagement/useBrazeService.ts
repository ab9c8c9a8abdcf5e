import { useEffect } from "react";

import { captureSentryError } from "@/errors/captureSentryError";
import { engagement } from "@/platform/engagement";
import type { PushNotification } from "@/platform/engagement/types";
import { permissions } from "@/platform/permissions";
import { hasWebPageRule } from "@/services/links/findLinkTarget";
import { isBrandPage, isOwnLink } from "@/services/links/linkHosts";
import { onceASecond } from "@/services/links/onceASecond";
import { toDeeplink } from "@/services/links/toDeeplink";
import { useDeeplinkStore } from "@/stores/useDeeplinkStore";

import { registerBrazePushToken, startForNotifications } from "@/vendors/engagement/braze";

const LAUNCH_NOTIFICATION_DELAY_MS = 150;

/** The notification that launches the app can arrive both ways. */
const keepLink = onceASecond((url: string) => useDeeplinkStore.getState().updateDeeplink(toDeeplink(url)));

/** What the app has no screen for, a page of the store's for one, is opened by the service's kit. */
function follow({ url }: PushNotification): void {
  if (!url || !isOwnLink(url)) return;
  if (!isBrandPage(url) || hasWebPageRule(toDeeplink(url))) keepLink(url);
}

/** A guest who was never asked for notifications has nothing to register. */
async function startIfAllowed(): Promise<void> {
  const status = await permissions.check("notifications");
  if (status !== "granted" && status !== "limited") return;
  startForNotifications();
  void registerBrazePushToken();
}

async function start(): Promise<void> {
  await startIfAllowed().catch((error: unknown) => captureSentryError(error, "Starting push notifications"));
  const notification = await engagement.getLaunchNotification();
  if (notification) setTimeout(() => follow(notification), LAUNCH_NOTIFICATION_DELAY_MS);
}

/** Connects the engagement service to the app, and its notifications to the router. Mounted once, at the root. */
export function useBrazeService(isReady: boolean): void {
  useEffect(() => {
    if (isReady) void start();
  }, [isReady]);

  useEffect(() => {
    const stopListening = engagement.onPush((notification) => {
      // One that has only arrived takes the guest nowhere.
      if (notification.wasOpened) follow(notification);
    });
    const stopMessages = engagement.showInAppMessages();
    return () => {
      stopListening();
      stopMessages();
    };
  }, []);
}
