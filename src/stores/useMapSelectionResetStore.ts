/** After a booking the map forgets its selected hotel, the next time it shows. */
import { create } from "zustand";

interface MapSelectionResetState {
  shouldResetSelection: boolean;
  requestSelectionReset: () => void;
  consumeSelectionReset: () => void;
}

export const useMapSelectionResetStore = create<MapSelectionResetState>((set) => ({
  shouldResetSelection: false,
  requestSelectionReset: () => set({ shouldResetSelection: true }),
  consumeSelectionReset: () => set({ shouldResetSelection: false }),
}));
