import { getLocales } from "expo-localization";

import { appState } from "../app-state";
import { isCountry } from "./languageTag";
import type { Locales } from "./types";

export const locales: Locales = {
  list: () =>
    getLocales().map(({ languageCode, languageRegionCode, languageTag }) => ({
      languageCode: languageCode ?? "",
      regionCode: isCountry(languageRegionCode) ? languageRegionCode : undefined,
      languageTag,
    })),
  country: () =>
    getLocales()
      .flatMap(({ regionCode, languageRegionCode }) => [regionCode, languageRegionCode])
      .find(isCountry),
  // They change while another app, the system's settings, is in front.
  subscribe: appState.onReturn,
  setPageLanguage: () => undefined,
};
