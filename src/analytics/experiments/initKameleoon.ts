import { abClient } from "@/platform/ab-client";
import { productAnalytics } from "@/platform/product-analytics";
import { useAuthStore } from "@/stores/useAuthStore";
import { useUserStore } from "@/stores/useUserStore";

import { expireStaleUserProperties } from "./exposures";
import { refreshVariations } from "./refreshVariations";
import { setKameleoonUser } from "./userData";
import { useServicesInitStore } from "./useServicesInitStore";

/**
 * Starts the A/B client, once a launch. Never rejects: without the service every flag stays "off", and with a late one
 * the flags turn when it is there.
 */
export async function initKameleoon(): Promise<void> {
  const { setKameleoonInitialized } = useServicesInitStore.getState();
  try {
    if (!(await abClient.initialize())) return;
    // Who the guest is, is told from these.
    await Promise.all([useAuthStore.whenLoaded, useUserStore.whenLoaded]);
    setKameleoonUser();
    abClient.onConfigurationUpdate(refreshVariations);
    expireStaleUserProperties();
    setKameleoonInitialized(true);
  } catch (error) {
    setKameleoonInitialized(false);
    // An error as it is would arrive as an empty object.
    const reason = error instanceof Error ? String(error) : error;
    productAnalytics.track("error", { name: "Kameleoon", reason });
  }
}

export const useKameleoonInit = () => ({ initKameleoon });
