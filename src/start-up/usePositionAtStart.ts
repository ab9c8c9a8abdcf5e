import { useEffect } from "react";

import { asyncStore } from "@/platform/async-store";
import { ONBOARDING_KEY } from "@/services/onboarding/firstLaunch";
import { fetchLocation } from "@/services/position/fetchLocation";

/** Looks for the guest once a launch. The onboarding asks for the permission, so a first launch waits for it. */
export function usePositionAtStart(): void {
  useEffect(() => {
    asyncStore.getItem(ONBOARDING_KEY).then(
      (value) => {
        if (value) void fetchLocation();
      },
      () => undefined,
    );
  }, []);
}
