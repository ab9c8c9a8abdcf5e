import { useEffect, useState } from "react";

import type { DevicePosition } from "@/platform/position/types";
import { renewPosition } from "@/services/position/renewPosition";
import { getDistance } from "@/services/search/mapGeometry";
import { useGeolocationStore } from "@/stores/useGeolocationStore";

/** The hotels around a guest who has gone no further, in metres, are still the same. */
const NEARBY = 1000;

/** Where the guest is, if the app may know without asking: undefined until that is clear, null where it may not. */
export function useSharedPosition(): DevicePosition | null | undefined {
  const current = useGeolocationStore((state) => state.geolocation);
  const [position, setPosition] = useState(current);
  const [hasLooked, setHasLooked] = useState(false);
  useEffect(() => {
    if (!useGeolocationStore.getState().geolocation) void renewPosition().then(() => setHasLooked(true));
  }, []);

  if (current && !isNear(current, position)) setPosition(current);
  return position ?? (hasLooked ? null : undefined);
}

const isNear = (one: DevicePosition, other: DevicePosition | undefined): boolean =>
  !!other && getDistance([one.longitude, one.latitude], [other.longitude, other.latitude]) <= NEARBY;
