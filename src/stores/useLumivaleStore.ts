/** The Lumivale super filter, which applies to every search until it is switched off, and what the last search found. */
import { create } from "zustand";

import { useActionSearchTagStore } from "./useActionSearchTagStore";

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

/** It searches at once, and is told with the results as the other filters are. */
function toggleLumivaleSuperFilter() {
  useActionSearchTagStore.setState({ action: "apply_filters" });
  const { isLumivaleFilterEnabled, activateSuperFilter, deactivateSuperFilter } = useLumivaleStore.getState();
  if (isLumivaleFilterEnabled) deactivateSuperFilter();
  else activateSuperFilter();
}

export const useLumivaleSuperFilter = () => ({
  isLumivaleFilterEnabled: useLumivaleStore((state) => state.isLumivaleFilterEnabled),
  toggleLumivaleSuperFilter,
  removeLumivaleSuperFilter: useLumivaleStore((state) => state.deactivateSuperFilter),
});
