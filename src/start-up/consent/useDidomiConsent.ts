import { useEffect } from "react";

import { setKameleoonConsent } from "@/analytics/experiments/consent";
import { useServicesInitStore } from "@/analytics/experiments/useServicesInitStore";
import { appAnalytics } from "@/platform/app-analytics";
import { attribution } from "@/platform/attribution";
import { consentNotice } from "@/platform/consent";
import type { ConsentStatus } from "@/platform/consent/types";
import { productAnalytics } from "@/platform/product-analytics";
import { useDidomiConsentStore } from "@/stores/useDidomiConsentStore";

/** Asks for the guest's consent until there is an answer, and passes every answer on to whom it concerns. */
export function useDidomiConsent(): void {
  const vendors = useDidomiConsentStore((state) => state.vendors);
  const isAbClientReady = useServicesInitStore((state) => state.kameleoonInitialized);

  useEffect(() => {
    void useDidomiConsentStore.whenLoaded.then(() => {
      if (!useDidomiConsentStore.getState().hasDisplayedDidomiConsent) consentNotice.present();
    });
    return consentNotice.onConsentChanged(() => void recordAnswer());
  }, []);

  const allowsAbTests = vendors.kameleoon;
  useEffect(() => {
    if (isAbClientReady && allowsAbTests !== undefined) setKameleoonConsent(allowsAbTests);
  }, [isAbClientReady, allowsAbTests]);

  const allowsAppAnalytics = vendors.google_analytics;
  useEffect(() => {
    if (allowsAppAnalytics !== undefined) appAnalytics.setCollectionEnabled(allowsAppAnalytics);
  }, [allowsAppAnalytics]);
}

async function recordAnswer(): Promise<void> {
  try {
    const status = await consentNotice.getStatus();
    productAnalytics.track("notice_shown");
    productAnalytics.track("notice_action", { action: noticeAction(status) });
    if (consentNotice.isRefused("amplitude")) productAnalytics.optOut();
    attribution.followConsent();
    const { setHasDisplayedDidomiConsent, setVendors } = useDidomiConsentStore.getState();
    setHasDisplayedDidomiConsent(true);
    setVendors(Object.fromEntries(status.vendors.map(({ id, enabled }) => [id, enabled])));
  } catch (error) {
    console.warn("Erreur lors de la récupération du consentement:", error);
  }
}

export function noticeAction({
  vendors,
  purposes,
}: ConsentStatus): "accepted" | "partially-accepted" | "declined" {
  const answers = [...vendors, ...purposes].map(({ enabled }) => enabled);
  if (!answers.includes(false)) return "accepted";
  return answers.includes(true) ? "partially-accepted" : "declined";
}
