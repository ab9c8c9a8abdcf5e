/** The last position that the app found; a later refusal of the permission doesn't clear it. */
import { create } from "zustand";

import type { DevicePosition } from "@/platform/position/types";

interface GeolocationState {
  geolocation?: DevicePosition;
  setGeolocation: (geolocation: DevicePosition) => void;
  reset: () => void;
}

export const useGeolocationStore = create<GeolocationState>((set) => ({
  geolocation: undefined,
  setGeolocation: (geolocation) => set({ geolocation }),
  reset: () => set({ geolocation: undefined }),
}));
