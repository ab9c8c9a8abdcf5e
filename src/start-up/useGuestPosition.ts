import { useEffect } from "react";

import { appState } from "@/platform/app-state";
import { asyncStore } from "@/platform/async-store";
import { position } from "@/platform/position";
import { ONBOARDING_KEY } from "@/services/onboarding/firstLaunch";
import { fetchLocation } from "@/services/position/fetchLocation";
import { findPositionUnasked } from "@/services/position/findPosition";
import { renewPosition } from "@/services/position/renewPosition";

const follow = () => void renewPosition(findPositionUnasked);

/**
 * Looks for the guest at the launch, and again whenever they come back to the app, perhaps in another city. The device is
 * troubled for it only when it hasn't known for a while where it is.
 */
export function useGuestPosition(): void {
  useEffect(() => {
    findGuest().catch((error: unknown) => console.warn("Error looking for the guest at the start", error));
    return appState.onReturn(follow);
  }, []);
}

async function findGuest(): Promise<void> {
  // The onboarding asks for the permission, so a first launch waits for it.
  if (!(await asyncStore.getItem(ONBOARDING_KEY))) return;
  // What the device knew at once may be old as well, and who isn't found at once may be found later.
  if (!(await position.isNextRefusalFinal())) await fetchLocation({ onFinish: follow });
}
