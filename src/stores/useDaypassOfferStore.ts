/** The day pass that a guest looks at, and what the checkout and the hotel's page tell each other about day passes. */
import type { HotelDTO } from "@/api/schemas/hotel";
import type { RatePlanDTO } from "@/api/schemas/offers";

import { createPersistedStore } from "./persistedStore";

export interface DaypassOfferSelection {
  hotel: HotelDTO;
  ratePlan: RatePlanDTO;
  /** "yyyy-MM-dd" */
  checkinDate: string;
}

interface DaypassOfferState {
  offer?: DaypassOfferSelection;
  /** The guest wants a room after all: the hotel's page shows its rooms. */
  hasRequestedDayroomOffers: boolean;
  /** The notice that a day pass holds no room; once on a device. */
  hasSeenNoRoomModal: boolean;
  setDaypassOffer: (offer: DaypassOfferSelection) => void;
  requestDayroomOffers: () => void;
  clearDayroomOffersRequest: () => void;
  markNoRoomModalSeen: () => void;
}

export const useDaypassOfferStore = createPersistedStore<DaypassOfferState>(
  {
    name: "daypassOfferStore",
    version: 0,
    partialize: ({ hasSeenNoRoomModal }) => ({ hasSeenNoRoomModal }),
  },
  (set) => ({
    offer: undefined,
    hasRequestedDayroomOffers: false,
    hasSeenNoRoomModal: false,
    setDaypassOffer: (offer) => set({ offer }),
    requestDayroomOffers: () => set({ hasRequestedDayroomOffers: true }),
    clearDayroomOffersRequest: () => set({ hasRequestedDayroomOffers: false }),
    markNoRoomModalSeen: () => set({ hasSeenNoRoomModal: true }),
  }),
);
