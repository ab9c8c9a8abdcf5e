/** The Lumivale super filter, which applies to every search until it is switched off, and what the last search found. */
import { create } from "zustand";

interface LumivaleState {
  isLumivaleFilterEnabled: boolean;
  /** The last result list holds a hotel with Lumivale experiences. */
  hasLumivaleInSearchResults: boolean;
  activateSuperFilter: () => void;
  deactivateSuperFilter: () => void;
  setLumivaleStatus: (hasLumivaleInSearchResults: boolean) => void;
}

export const useLumivaleStore = create<LumivaleState>((set) => ({
  isLumivaleFilterEnabled: false,
  hasLumivaleInSearchResults: false,
  activateSuperFilter: () => set({ isLumivaleFilterEnabled: true }),
  deactivateSuperFilter: () => set({ isLumivaleFilterEnabled: false }),
  setLumivaleStatus: (hasLumivaleInSearchResults) => set({ hasLumivaleInSearchResults }),
}));

function toggleLumivaleSuperFilter() {
  const { isLumivaleFilterEnabled, activateSuperFilter, deactivateSuperFilter } = useLumivaleStore.getState();
  if (isLumivaleFilterEnabled) deactivateSuperFilter();
  else activateSuperFilter();
}

export const useLumivaleSuperFilter = () => ({
  isLumivaleFilterEnabled: useLumivaleStore((state) => state.isLumivaleFilterEnabled),
  toggleLumivaleSuperFilter,
  removeLumivaleSuperFilter: useLumivaleStore((state) => state.deactivateSuperFilter),
});
