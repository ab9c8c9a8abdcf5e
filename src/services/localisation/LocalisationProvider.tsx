import { useEffect, useState, type ReactNode } from "react";

import { captureSentryError } from "@/errors/captureSentryError";
import { loadCatalogue } from "@/i18n/catalogues";
import { setAppDateLocale } from "@/i18n/dates";
import { createFormatter, type Formatter } from "@/i18n/formatter";
import { FormatterProvider, setCurrentFormatter } from "@/i18n/intl";
import { LANGUAGES, languageOfDevice } from "@/i18n/languages";
import { locales } from "@/platform/locales";
import { languageOf, useUserStore } from "@/stores/useUserStore";

let markReady: () => void;

/** Settles once the guest's language is in use, so that the first screen isn't drawn in English and then again. */
export const languageReady = new Promise<void>((resolve) => (markReady = resolve));

/** Gives every screen the formatter of the guest's language, and keeps dates and `intlShape` in step with it. */
export function LocalisationProvider({ children }: { children: ReactNode }) {
  const [formatter, setFormatter] = useState<Formatter | null>(null);
  const language = useUserStore(languageOf);
  const [isLoaded, setLoaded] = useState(useUserStore.isLoaded);
  useDeviceLanguage();

  useEffect(() => void useUserStore.whenLoaded.then(() => setLoaded(true)), []);

  useEffect(() => {
    if (!isLoaded) return;
    let isCurrent = true;
    loadCatalogue(language).then(
      (catalogue) => {
        if (!isCurrent) return;
        // Together, so that no screen shows one language's words with another's dates.
        setAppDateLocale(language);
        const { locale } = LANGUAGES[language];
        locales.setPageLanguage(locale);
        const next = createFormatter(locale, catalogue);
        setCurrentFormatter(next);
        setFormatter(next);
        markReady();
      },
      // The texts can fail to arrive in a browser; the language shown until now stays.
      (error: unknown) => {
        captureSentryError(error, `Loading the texts of ${language}`);
        markReady();
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [isLoaded, language]);

  return <FormatterProvider value={formatter}>{children}</FormatterProvider>;
}

/** Follows the device's first locale, also when the guest changes it while the app runs. */
function useDeviceLanguage(): void {
  useEffect(() => {
    const follow = () => {
      const [first] = locales.list();
      const detected = first && languageOfDevice(first);
      if (detected) useUserStore.getState().setDeviceLanguage(detected);
    };
    follow();
    return locales.subscribe(follow);
  }, []);
}
