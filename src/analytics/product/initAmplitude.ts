import { captureSentryError } from "@/errors/captureSentryError";
import { crashReporter } from "@/platform/crash-reporter";
import { productAnalytics } from "@/platform/product-analytics";
import { getRemoteConfigValue } from "@/vendors/remote-config/remoteConfig";

let isStarted = false;

/**
 * Starts product analytics with the key of the remote configuration, so call it after that is active. True when the
 * service runs, now or already; after a false, a later call tries again.
 */
export function initAmplitude(): boolean {
  if (isStarted) return true;
  const apiKey = getRemoteConfigValue("amplitudeApiKey").trim();
  if (!apiKey) {
    crashReporter.captureMessage(
      "Amplitude left uninitialised: Remote Config has no amplitudeApiKey",
      "warning",
    );
    return false;
  }
  productAnalytics.start(apiKey).catch((error: unknown) => {
    isStarted = false;
    captureSentryError(error, "Starting product analytics");
  });
  isStarted = true;
  return true;
}
