/** The last position that the app found; a later refusal of the permission doesn't clear it. */
import { create } from "zustand";

import type { DevicePosition } from "@/platform/position/types";

interface GeolocationState {
  geolocation?: DevicePosition;
  setGeolocation: (geolocation: DevicePosition) => void;
  reset: () => void;
}

/** Map, cards and tabs are drawn anew for another place only. */
const isSame = (last: DevicePosition | undefined, next: DevicePosition): boolean =>
  last?.latitude === next.latitude && last.longitude === next.longitude;

export const useGeolocationStore = create<GeolocationState>((set) => ({
  geolocation: undefined,
  setGeolocation: (found) =>
    set(({ geolocation }) => ({ geolocation: isSame(geolocation, found) ? geolocation : found })),
  reset: () => set({ geolocation: undefined }),
}));
