/**
 * Day pass and checkout ask for it when an offer turns out to be gone; the hotel's page beneath loads its offers anew as soon
 * as the guest is back. Pages of other hotels may come first.
 */
import { create } from "zustand";

interface OffersReloadState {
  hotelIds: readonly number[];
  requestOffersReload: (hotelId: number) => void;
  clearOffersReloadRequest: (hotelId: number) => void;
}

const without = (hotelIds: readonly number[], hotelId: number) => hotelIds.filter((id) => id !== hotelId);

export const useOffersReloadStore = create<OffersReloadState>((set) => ({
  hotelIds: [],
  requestOffersReload: (hotelId) =>
    set(({ hotelIds }) => ({ hotelIds: [...without(hotelIds, hotelId), hotelId] })),
  clearOffersReloadRequest: (hotelId) => set(({ hotelIds }) => ({ hotelIds: without(hotelIds, hotelId) })),
}));
