import { getLocales } from "expo-localization";

import { appState } from "../app-state";
import type { Locales } from "./types";

export const locales: Locales = {
  list: () =>
    getLocales().map(({ languageCode, languageRegionCode, languageTag }) => ({
      languageCode: languageCode ?? "",
      regionCode: languageRegionCode ?? undefined,
      languageTag,
    })),
  country: () => getLocales()[0]?.regionCode ?? undefined,
  // They change while another app, the system's settings, is in front.
  subscribe: (listener) => appState.subscribe((state) => state === "active" && listener()),
  setPageLanguage: () => undefined,
};
