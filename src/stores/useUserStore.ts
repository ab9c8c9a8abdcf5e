/** The device's preferences and a few flags. Language and currency stay when the guest signs out. */
import { isCurrencyCode, type CurrencyCode } from "@/constants/currencies";
import { toLanguageCode, type LanguageCode } from "@/i18n/languages";

import { createPersistedStore } from "./persistedStore";

interface Preferences {
  /** Detected from the device. */
  deviceLanguage: LanguageCode;
  /** Chosen by the guest; wins over the detected one. */
  forcedLanguage?: LanguageCode;
  currency: CurrencyCode;
  /** The market's currency was applied once; from then on the guest's own choice counts. */
  hasInitializeCurrency: boolean;
}

interface UserFlags {
  hasUserDeleteAccount: boolean;
  hasJustMadeReservation: boolean;
  showMultipleBookingBanner: boolean;
  hasDoneOnboarding: boolean;
}

interface UserActions {
  setHasUserDeleteAccount: () => void;
  setDeviceLanguage: (language: LanguageCode) => void;
  setForcedLanguage: (language: LanguageCode) => void;
  sethasJustMadeReservation: (hasJustMade: boolean) => void;
  setMultipleBookingBannerStatus: (isShown: boolean) => void;
  setHasInitializeCurrency: () => void;
  setCurrency: (currency: CurrencyCode) => void;
  setHasDoneOnboarding: () => void;
  resetAllExceptLanguageAndCurrency: () => void;
}

/** The language in use: the guest's choice, else the device's. */
export const languageOf = (state: Pick<Preferences, "deviceLanguage" | "forcedLanguage">): LanguageCode =>
  state.forcedLanguage || state.deviceLanguage || "en";

const DEFAULT_FLAGS: UserFlags = {
  hasUserDeleteAccount: false,
  hasJustMadeReservation: false,
  showMultipleBookingBanner: false,
  hasDoneOnboarding: false,
};

export const useUserStore = createPersistedStore<Preferences & UserFlags & UserActions>(
  {
    name: "persist:user",
    version: 1,
    accept: ({ deviceLanguage, forcedLanguage, currency }) => ({
      deviceLanguage: toLanguageCode(deviceLanguage) ?? "en",
      forcedLanguage: toLanguageCode(forcedLanguage),
      // The market's is applied anew.
      ...(!isCurrencyCode(currency) && { currency: "EUR", hasInitializeCurrency: false }),
    }),
  },
  (set) => ({
    ...DEFAULT_FLAGS,
    deviceLanguage: "en",
    forcedLanguage: undefined,
    currency: "EUR",
    hasInitializeCurrency: false,
    setHasUserDeleteAccount: () => set({ hasUserDeleteAccount: true }),
    setDeviceLanguage: (deviceLanguage) => set({ deviceLanguage }),
    setForcedLanguage: (forcedLanguage) => set({ forcedLanguage }),
    sethasJustMadeReservation: (hasJustMadeReservation) => set({ hasJustMadeReservation }),
    setMultipleBookingBannerStatus: (showMultipleBookingBanner) => set({ showMultipleBookingBanner }),
    setHasInitializeCurrency: () => set({ hasInitializeCurrency: true }),
    setCurrency: (currency) => set({ currency }),
    setHasDoneOnboarding: () => set({ hasDoneOnboarding: true }),
    resetAllExceptLanguageAndCurrency: () => set(DEFAULT_FLAGS),
  }),
);
