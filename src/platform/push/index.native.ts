import { AndroidImportance, getDevicePushTokenAsync, setNotificationChannelAsync } from "expo-notifications";
import { Platform } from "react-native";

import type { Push } from "./types";

const IMPORTANCE = { default: AndroidImportance.DEFAULT, high: AndroidImportance.HIGH };

export const push: Push = {
  getDeviceToken: async () => String((await getDevicePushTokenAsync()).data),
  async setChannel({ id, name, importance, sound }) {
    if (Platform.OS !== "android") return;
    await setNotificationChannelAsync(id, {
      name,
      importance: IMPORTANCE[importance],
      sound: sound ? "default" : null,
    });
  },
};
