/**
 * Day pass and checkout ask for it when an offer turns out to be gone; the hotel page beneath loads its offers anew as
 * soon as the guest is back.
 */
import { create } from "zustand";

interface OffersReloadState {
  shouldReloadOffers: boolean;
  requestOffersReload: () => void;
  clearOffersReloadRequest: () => void;
}

export const useOffersReloadStore = create<OffersReloadState>((set) => ({
  shouldReloadOffers: false,
  requestOffersReload: () => set({ shouldReloadOffers: true }),
  clearOffersReloadRequest: () => set({ shouldReloadOffers: false }),
}));
