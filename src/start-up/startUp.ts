/**
 * From the first drawing to the first screen: the services that need the guest's identity or the remote configuration
 * are started and waited for, but never for long. What isn't done by then goes on in the background.
 */
import { initKameleoon } from "@/analytics/experiments/initKameleoon";
import { initAmplitude } from "@/analytics/product/initAmplitude";
import { startSessionReplay } from "@/analytics/product/sessionReplay";
import { mapToken } from "@/platform/map-token";
import { remoteConfigService } from "@/platform/remote-config";
import { safely } from "@/platform/safely";
import { setUserForLib } from "@/services/auth/setUserForLib";
import { languageReady } from "@/services/localisation/LocalisationProvider";
import { isFirstLaunch } from "@/services/onboarding/firstLaunch";
import { useScoring } from "@/services/scoring/useScoring";
import { useAppStore } from "@/stores/useAppStore";
import { useAuthStore } from "@/stores/useAuthStore";
import { useUserStore } from "@/stores/useUserStore";
import { remoteConfigDefaults } from "@/vendors/remote-config/remoteConfigDefaults";

import { checkVersion } from "./versionGate";

const MINIMUM_MS = 1500;
const TIMEOUT_MS = 4000;
const REMOTE_CONFIG_INTERVAL_MS = 3_600_000;

export async function startUp(): Promise<void> {
  const everything = Promise.all([criticalTasks(), languageReady, wait(MINIMUM_MS)]);
  await Promise.race([everything, wait(TIMEOUT_MS)]);

  // However slow the device: who comes back is no new guest, and has chosen a currency.
  const [firstLaunch] = await Promise.all([isFirstLaunch(), useUserStore.whenLoaded]);
  const { mandatory, recommended } = checkVersion();
  // The versions first: from the moment the app is ready, its screens depend on them.
  useAppStore.getState().setVersionCheckResult(mandatory, recommended);
  useAppStore.getState().setAppInitialized(firstLaunch);
}

async function criticalTasks(): Promise<void> {
  await Promise.all([
    safely("Telling the services who is signed in", async () => {
      await useAuthStore.whenLoaded;
      setUserForLib();
    }),
    safely("Resetting the launch's scores", () => useScoring.getState().resetScoringAction()),
    safely("Switching the map's telemetry off", () => mapToken.turnTelemetryOff()),
    safely("Starting the A/B client", initKameleoon),
    // Product analytics takes its key and the share of recorded launches from the remote configuration.
    activateRemoteConfig().then(async () => {
      await safely("Starting product analytics", initAmplitude);
      await safely("Drawing the session replay", startSessionReplay);
    }),
  ]);
}

/** Without the service the app runs on the values already active, at the least the built-in ones. */
async function activateRemoteConfig(): Promise<void> {
  try {
    await remoteConfigService.setMinimumFetchInterval(REMOTE_CONFIG_INTERVAL_MS);
    await remoteConfigService.setDefaults(remoteConfigDefaults());
    await remoteConfigService.fetchAndActivate();
  } catch (error) {
    console.warn("RemoteConfig Error", error);
  }
}

const wait = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));
