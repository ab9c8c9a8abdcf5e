import { parseLanguageTag } from "./languageTag";
import type { Locales } from "./types";

/** A browser has languages but no region setting: the first language that names a region stands for it. */
export const locales: Locales = {
  list: () => navigator.languages.map(parseLanguageTag).filter((locale) => locale !== undefined),
  country: () => locales.list().find((locale) => locale.regionCode)?.regionCode,
  subscribe(listener) {
    window.addEventListener("languagechange", listener);
    return () => window.removeEventListener("languagechange", listener);
  },
  // It decides the voice that reads the page, the typeface of Chinese characters and the capitals of Turkish.
  setPageLanguage(locale) {
    document.documentElement.lang = locale;
    // Korean lines end between words.
    document.documentElement.style.wordBreak = locale.startsWith("ko") ? "keep-all" : "";
  },
};
