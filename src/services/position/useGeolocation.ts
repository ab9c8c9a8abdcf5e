import { useEffect, useEffectEvent, useState } from "react";

import { position } from "@/platform/position";
import type { PositionPermission } from "@/platform/position/types";

import { fetchLocation, type GeolocationCallbacks } from "./fetchLocation";

/** The device's position for a screen: `fetchLocation` starts the search, `status` is the permission as last known. */
export function useGeolocation(callbacks: GeolocationCallbacks = {}) {
  const [status, setStatus] = useState<PositionPermission>();

  // Not a dependency of the check: screens pass a new function at every draw.
  const reportFailedCheck = useEffectEvent((error: unknown) => {
    console.warn("Error checking location permission", error);
    callbacks.onError?.("PERMISSION_CHECK_ERROR");
  });
  useEffect(() => {
    position.getPermission().then(setStatus, (error: unknown) => reportFailedCheck(error));
  }, []);

  return { status, fetchLocation: () => fetchLocation(callbacks, setStatus) };
}
