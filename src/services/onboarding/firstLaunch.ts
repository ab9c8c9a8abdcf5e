import { captureSentryError } from "@/errors/captureSentryError";
import { asyncStore } from "@/platform/async-store";
import { useAppStore } from "@/stores/useAppStore";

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

/** Gives false when the device couldn't keep it: the next launch is a first one again. */
export async function rememberOnboarding(): Promise<boolean> {
  // Also for the rest of this launch, in which the first screen may be chosen again.
  useAppStore.setState({ isFirstLaunch: false });
  try {
    await asyncStore.setItem(ONBOARDING_KEY, "true");
    return true;
  } catch (error) {
    captureSentryError(error, "onboarding-hasDoneOnboarding");
    return false;
  }
}
