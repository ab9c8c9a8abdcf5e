import { abClient } from "@/platform/ab-client";

/** The guest's answer about A/B testing. To be told once the client is ready, and after every change. */
export function setKameleoonConsent(isGiven: boolean): void {
  try {
    abClient.setLegalConsent(abClient.getVisitorCode(), isGiven);
  } catch (error) {
    console.error("[KAMELEOON] error setting the consent: ", error);
  }
}
