import { position } from "../position";
import type { Permissions, PermissionStatus } from "./types";

const NOTIFICATIONS: Record<NotificationPermission, PermissionStatus> = {
  granted: "granted",
  denied: "blocked",
  default: "denied",
};

async function locationStatus(): Promise<PermissionStatus> {
  const permission = await position.getPermission();
  return permission === "denied" ? "blocked" : permission === "granted" ? "granted" : "denied";
}

/** The browser's own answers where it has such a thing; its calendar is the journal, which is open. */
export const permissions: Permissions = {
  async check(permission) {
    switch (permission) {
      case "notifications":
        return typeof Notification === "undefined" ? "unavailable" : NOTIFICATIONS[Notification.permission];
      case "location":
        return locationStatus();
      case "calendar":
        return "granted";
    }
  },
  async request(permission) {
    if (permission === "notifications" && typeof Notification !== "undefined") {
      return NOTIFICATIONS[await Notification.requestPermission()];
    }
    if (permission === "location") await position.requestPermission();
    return permissions.check(permission);
  },
};
