import { useEffect } from "react";

import { position } from "@/platform/position";
import type { DevicePosition } from "@/platform/position/types";
import { renewPosition } from "@/services/position/renewPosition";
import { useGeolocationStore } from "@/stores/useGeolocationStore";

/** Where the guest is by now, looked for each time that `isWanted` turns true; until then, where the app last saw them. */
export function useCurrentPosition(isWanted: boolean): DevicePosition | undefined {
  useEffect(() => {
    if (isWanted) void renewPosition(position.getCurrent);
  }, [isWanted]);
  return useGeolocationStore((state) => state.geolocation);
}
