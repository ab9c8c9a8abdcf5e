import { getCalendarPermissions, requestCalendarPermissions } from "expo-calendar";
import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from "expo-location";
import * as Notifications from "expo-notifications";

import type { PermissionName, Permissions, PermissionStatus } from "./types";

interface SystemAnswer {
  granted: boolean;
  canAskAgain: boolean;
}

function toStatus({ granted, canAskAgain }: SystemAnswer): PermissionStatus {
  if (granted) return "granted";
  return canAskAgain ? "denied" : "blocked";
}

/** On iOS an app may be allowed to deliver quietly, or for a short time only. */
const LIMITED = [
  Notifications.IosAuthorizationStatus.PROVISIONAL,
  Notifications.IosAuthorizationStatus.EPHEMERAL,
];

function toNotificationStatus(answer: Notifications.NotificationPermissionsStatus): PermissionStatus {
  return answer.ios && LIMITED.includes(answer.ios.status) ? "limited" : toStatus(answer);
}

type Ask = () => Promise<PermissionStatus>;

const ASK: Record<PermissionName, { check: Ask; request: Ask }> = {
  notifications: {
    check: async () => toNotificationStatus(await Notifications.getPermissionsAsync()),
    request: async () =>
      toNotificationStatus(
        await Notifications.requestPermissionsAsync({
          ios: { allowAlert: true, allowSound: true, allowBadge: true },
        }),
      ),
  },
  calendar: {
    check: async () => toStatus(await getCalendarPermissions()),
    request: async () => toStatus(await requestCalendarPermissions()),
  },
  location: {
    check: async () => toStatus(await getForegroundPermissionsAsync()),
    request: async () => toStatus(await requestForegroundPermissionsAsync()),
  },
};

export const permissions: Permissions = {
  check: (permission) => ASK[permission].check(),
  request: (permission) => ASK[permission].request(),
};
