import { useEffect, useState } from "react";

import { position } from "@/platform/position";
import type { DevicePosition } from "@/platform/position/types";
import { getSharedPosition } from "@/services/position/getSharedPosition";
import { useGeolocationStore } from "@/stores/useGeolocationStore";

/**
 * Where the guest is by now, looked for each time that `isWanted` turns true; until it is found, where the app last saw
 * them. The search goes on with the position that it began with: its results stay as they are.
 */
export function useCurrentPosition(isWanted: boolean): DevicePosition | undefined {
  const lastSeen = useGeolocationStore((state) => state.geolocation);
  const [current, setCurrent] = useState<DevicePosition>();
  useEffect(() => {
    if (!isWanted) return;
    let isLate = false;
    void getSharedPosition(position.getCurrent).then((found) => {
      if (found && !isLate) setCurrent(found);
    });
    return () => {
      isLate = true;
    };
  }, [isWanted]);
  return current ?? lastSeen;
}
