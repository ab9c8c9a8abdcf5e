import { Platform } from "react-native";

import { logProfileRate, logProfileShare } from "@/analytics/events/catalogue";
import { linking } from "@/platform/linking";
import { shareSheet } from "@/platform/share-sheet";
import { settings } from "@/settings";

/** A sheet that fails has shown so itself; there is nothing to add. */
export async function shareApp(): Promise<void> {
  const url = Platform.OS === "ios" ? settings.appStoreAddress : settings.playStoreAddress;
  const outcome = await shareSheet.share({ title: "Zelmor", url }).catch(() => "dismissed" as const);
  // Android never says what became of it.
  if (outcome !== "dismissed") logProfileShare();
}

/**
 * Opens the app's page in the phone's own store; a phone without one does nothing. There is no asking first: Android
 * answers "no" for every kind of link that the manifest doesn't name.
 */
export async function rateApp(): Promise<void> {
  logProfileRate();
  const address =
    Platform.OS === "ios" ? settings.appStoreAddress : `market://details?id=${settings.androidApplicationId}`;
  await linking
    .open(address)
    .catch((error: unknown) => console.warn("The app store can't be opened:", error));
}
