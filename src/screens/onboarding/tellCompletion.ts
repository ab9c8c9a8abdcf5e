import { position } from "@/platform/position";
import { appsFlyerTutorialCompletion } from "@/services/attribution/events";
import { rememberOnboarding } from "@/services/onboarding/firstLaunch";

/**
 * Remembers that the guest has been through the steps, and tells the attribution service how it went. It belongs to no
 * component: the tabs take the screen's place while it runs.
 */
export async function tellCompletion(shownAt: number): Promise<void> {
  const isPrecise = await position.isPrecise().catch(() => false);
  if (!(await rememberOnboarding())) return;
  appsFlyerTutorialCompletion({
    gps_status: isPrecise ? "enabled" : "disabled",
    time_spent: Math.floor((Date.now() - shownAt) / 1000),
  });
}
