/** The address, station or airport around which the guest searches. */
import { create } from "zustand";

import type { POIType } from "@/api/schemas/search";

export interface MapPOI {
  /** As the suggestions give it: the letters that matched may be marked bold. */
  name: string;
  /** Longitude, latitude. */
  centroid: [number, number];
  type: Exclude<POIType, "city">;
}

interface MapPOIState {
  currentPOI?: MapPOI;
  setPoi: (currentPOI?: MapPOI) => void;
}

export const useMapPOI = create<MapPOIState>((set) => ({
  currentPOI: undefined,
  setPoi: (currentPOI) => set({ currentPOI }),
}));
