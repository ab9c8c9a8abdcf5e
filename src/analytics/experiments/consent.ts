import { abClient } from "@/platform/ab-client";

import { refreshVariations } from "./refreshVariations";

/** The guest's answer about A/B testing, on which the variations can depend. To be told once the client is ready, and after every change. */
export function setKameleoonConsent(isGiven: boolean): void {
  try {
    abClient.setLegalConsent(abClient.getVisitorCode(), isGiven);
  } catch (error) {
    console.error("[KAMELEOON] error setting the consent: ", error);
  }
  refreshVariations();
}
