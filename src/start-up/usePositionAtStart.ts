import { useEffect } from "react";

import { asyncStore } from "@/platform/async-store";
import { position } from "@/platform/position";
import { ONBOARDING_KEY } from "@/services/onboarding/firstLaunch";
import { fetchLocation } from "@/services/position/fetchLocation";

/** Looks for the guest once a launch. */
export function usePositionAtStart(): void {
  useEffect(() => {
    findGuest().catch((error: unknown) => console.warn("Error looking for the guest at the start", error));
  }, []);
}

async function findGuest(): Promise<void> {
  // The onboarding asks for the permission, so a first launch waits for it.
  if (!(await asyncStore.getItem(ONBOARDING_KEY))) return;
  if (!(await position.isNextRefusalFinal())) await fetchLocation();
}
