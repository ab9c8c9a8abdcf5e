/** Overrides of the debug menu; in memory only, so every launch starts without them. */
import { create } from "zustand";

import type { LocaleRemoteConfig } from "@/markets/marketRecord";

interface DebugState {
  /** Stands in for the device's market record. */
  remoteConfig?: LocaleRemoteConfig;
  /** The map search shows its server error until the guest tries again. */
  isSearchServerErrorForced: boolean;
  setRemoteConfig: (remoteConfig: LocaleRemoteConfig) => void;
  setSearchServerErrorForced: (isForced: boolean) => void;
}

export const useDebugStore = create<DebugState>((set) => ({
  remoteConfig: undefined,
  isSearchServerErrorForced: false,
  setRemoteConfig: (remoteConfig) => set({ remoteConfig }),
  setSearchServerErrorForced: (isSearchServerErrorForced) => set({ isSearchServerErrorForced }),
}));
