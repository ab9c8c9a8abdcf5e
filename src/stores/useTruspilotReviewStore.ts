/** Whether this device has followed an invitation to the review platform: it gets no other. */
import { createPersistedStore } from "./persistedStore";

interface TruspilotReviewState {
  hasDisplayedTruspilot: boolean;
  setHasDisplayedTruspilot: () => void;
}

export const useTruspilotReviewStore = createPersistedStore<TruspilotReviewState>(
  { name: "truspilotReviewStore", version: 0 },
  (set) => ({
    hasDisplayedTruspilot: false,
    setHasDisplayedTruspilot: () => set({ hasDisplayedTruspilot: true }),
  }),
);
