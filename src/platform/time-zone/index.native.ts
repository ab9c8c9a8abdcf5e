import { reloadAppAsync } from "expo";
import { clearInitialURL } from "expo-linking";
import { getCalendars } from "expo-localization";
import { Linking, Platform } from "react-native";

import { engagement } from "../engagement";
import { safely } from "../safely";
import type { TimeZone } from "./types";

/**
 * Whether a new start would follow an old link once more. Android keeps the last one that has reached the app's window, and
 * iPhones that of the notification that launched the app.
 */
async function isLinkKept(): Promise<boolean> {
  if (Platform.OS === "android" && (await Linking.getInitialURL())) return true;
  const notification = await engagement.getLaunchNotification();
  return !!notification?.url;
}

async function restart(): Promise<void> {
  if (await isLinkKept()) return;
  // Every other link an iPhone keeps until it is told to forget it.
  clearInitialURL();
  await reloadAppAsync("The time zone has changed");
}

export const timeZone: TimeZone = {
  current: () => getCalendars()[0]?.timeZone ?? undefined,
  restartApp: () => void safely("time zone", restart),
};
