import { create } from "zustand";

interface ServicesInitState {
  /** The A/B client answers; until then every flag is "off". */
  kameleoonInitialized: boolean;
  setKameleoonInitialized: (kameleoonInitialized: boolean) => void;
}

export const useServicesInitStore = create<ServicesInitState>((set) => ({
  kameleoonInitialized: false,
  setKameleoonInitialized: (kameleoonInitialized) => set({ kameleoonInitialized }),
}));
