/** Where the start-up stands; in memory only, one for the process. */
import { create } from "zustand";

interface AppState {
  /** The start-up sequence has finished. */
  isReady: boolean;
  /** The onboarding has yet to be completed on this device. */
  isFirstLaunch: boolean;
  showMandatoryVersionModal: boolean;
  showRecommendedVersionModal: boolean;
  setAppInitialized: (isFirstLaunch: boolean) => void;
  setVersionCheckResult: (mandatory: boolean, recommended: boolean) => void;
  setShowRecommendedVersionModal: (isShown: boolean) => void;
}

export const useAppStore = create<AppState>((set) => ({
  isReady: false,
  isFirstLaunch: false,
  showMandatoryVersionModal: false,
  showRecommendedVersionModal: false,
  setAppInitialized: (isFirstLaunch) => set({ isReady: true, isFirstLaunch }),
  setVersionCheckResult: (mandatory, recommended) =>
    set({ showMandatoryVersionModal: mandatory, showRecommendedVersionModal: recommended }),
  setShowRecommendedVersionModal: (showRecommendedVersionModal) => set({ showRecommendedVersionModal }),
}));
