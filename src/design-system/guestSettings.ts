/**
 * What components must know about the guest. They stand below the services that hold it, so the root of the app hands
 * it down.
 */
import { createContext, use } from "react";

import type { FirstWeekday } from "./calendars/monthGrid";

export interface GuestSettings {
  /** An app language code, as "pt-BR". */
  language: string;
  /** As "EUR"; none in the first moments of the first launch. */
  currency: string | undefined;
  /** Of the calendars in the guest's market. */
  firstWeekday: FirstWeekday;
}

const GuestSettingsContext = createContext<GuestSettings>({
  language: "en",
  currency: "USD",
  firstWeekday: 0,
});

export const GuestSettingsProvider = GuestSettingsContext.Provider;

export const useGuestSettings = (): GuestSettings => use(GuestSettingsContext);
