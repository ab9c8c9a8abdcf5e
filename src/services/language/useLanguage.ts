import { useEffect } from "react";

import { setDefaultHeader } from "@/api/clients";
import { LANGUAGE_TO_COUNTRY_CODE, type LanguageCode } from "@/i18n/languages";
import { useUserStore } from "@/stores/useUserStore";

/** Every later request of both APIs asks for answers in this language. */
export function setLanguage(language: string): void {
  setDefaultHeader("X-Zelmor-Language", language);
}

const getCountryCode = (language: LanguageCode): string => LANGUAGE_TO_COUNTRY_CODE[language];

/** The language in use: the guest's choice, else the device's. */
export function useLanguage() {
  const lang = useUserStore((state) => state.forcedLanguage || state.deviceLanguage || "en");
  const updateLanguage = useUserStore((state) => state.setForcedLanguage);

  useEffect(() => setLanguage(lang), [lang]);

  return {
    lang,
    /** As "fr-FR". */
    langCountry: lang.includes("-") ? lang : `${lang}-${getCountryCode(lang)}`,
    getCountryCode,
    updateLanguage,
  };
}
