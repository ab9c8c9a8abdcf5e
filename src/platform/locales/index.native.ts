import { getLocales } from "expo-localization";

import type { Locales } from "./types";

export const locales: Locales = {
  list: () =>
    getLocales().map(({ languageCode, languageRegionCode, languageTag }) => ({
      languageCode: languageCode ?? "",
      regionCode: languageRegionCode ?? undefined,
      languageTag,
    })),
  country: () => getLocales()[0]?.regionCode ?? undefined,
};
