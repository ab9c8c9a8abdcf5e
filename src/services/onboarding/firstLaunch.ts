import { captureSentryError } from "@/errors/captureSentryError";
import { asyncStore } from "@/platform/async-store";

/** Holds "true" once the onboarding was completed on this device. */
export const ONBOARDING_KEY = "hasDoneOnboarding";

/** Anything but "true" is a first launch; a store that can't be read isn't, or the guest would see it all again. */
export async function isFirstLaunch(): Promise<boolean> {
  try {
    return (await asyncStore.getItem(ONBOARDING_KEY)) !== "true";
  } catch (error) {
    captureSentryError(error, "initApp-hasDoneOnboarding");
    return false;
  }
}
