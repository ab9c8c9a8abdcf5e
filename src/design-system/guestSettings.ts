/**
 * What components must know about the guest. They stand below the services that hold it, so the root of the app hands
 * it down.
 */
import { createContext, use } from "react";

export interface GuestSettings {
  /** An app language code, as "pt-BR". */
  language: string;
  /** As "EUR"; none in the first moments of the first launch. */
  currency: string | undefined;
  /** The `locale` of the market record, as "fr_FR". */
  marketLocale: string;
}

const GuestSettingsContext = createContext<GuestSettings>({
  language: "en",
  currency: "USD",
  marketLocale: "en_US",
});

export const GuestSettingsProvider = GuestSettingsContext.Provider;

export const useGuestSettings = (): GuestSettings => use(GuestSettingsContext);
