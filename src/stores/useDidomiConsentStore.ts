/** The guest's answer to the consent notice, as the app acts on it. */
import { createPersistedStore } from "./persistedStore";

interface ConsentState {
  /** By vendor, as of the last answer. */
  vendors: Record<string, boolean>;
  /** The notice was answered at least once. */
  hasDisplayedDidomiConsent: boolean;
  setVendors: (vendors: Record<string, boolean>) => void;
  setHasDisplayedDidomiConsent: (hasDisplayed: boolean) => void;
}

export const useDidomiConsentStore = createPersistedStore<ConsentState>(
  { name: "didomiConsentStore", version: 0 },
  (set) => ({
    vendors: {},
    hasDisplayedDidomiConsent: false,
    setVendors: (vendors) => set({ vendors }),
    setHasDisplayedDidomiConsent: (hasDisplayedDidomiConsent) => set({ hasDisplayedDidomiConsent }),
  }),
);
