import { LANGUAGE_TO_COUNTRY_CODE, type LanguageCode } from "@/i18n/languages";
import { languageOf, useUserStore } from "@/stores/useUserStore";

const getCountryCode = (language: LanguageCode): string => LANGUAGE_TO_COUNTRY_CODE[language];

/** The language in use: the guest's choice, else the device's. */
export function useLanguage() {
  const lang = useUserStore(languageOf);
  const updateLanguage = useUserStore((state) => state.setForcedLanguage);
  return {
    lang,
    /** As "fr-FR". */
    langCountry: lang.includes("-") ? lang : `${lang}-${getCountryCode(lang)}`,
    getCountryCode,
    updateLanguage,
  };
}
