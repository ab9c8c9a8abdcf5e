import { Platform } from "react-native";

import { captureSentryError } from "@/errors/captureSentryError";
import { linking } from "@/platform/linking";
import { settings } from "@/settings";

/** Opens the app's own page in the phone's app store. */
export function openStore(): void {
  const address = Platform.OS === "ios" ? settings.appStoreAddress : settings.playStoreAddress;
  linking.open(address).catch((error: unknown) => captureSentryError(error, "Opening the app store"));
}
