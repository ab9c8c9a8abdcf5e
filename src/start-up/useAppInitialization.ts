import { useEffect } from "react";

import { languageReady } from "@/services/localisation/LocalisationProvider";
import { useAppStore } from "@/stores/useAppStore";

import { isFirstLaunch } from "@/services/onboarding/firstLaunch";

/** Brings the app from its first drawing to the first route. Mounted once, by the root layout. */
export function useAppInitialization() {
  const state = useAppStore();

  useEffect(() => {
    if (useAppStore.getState().isReady) return;
    void (async () => {
      await languageReady;
      useAppStore.getState().setAppInitialized(await isFirstLaunch());
    })();
  }, []);

  return state;
}
