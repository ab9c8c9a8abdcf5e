/** Only Turkish has capitals of its own, "İ" for "i". To name a language costs a long search on Android, each time. */
export const toCapitals = (text: string, locale: string): string =>
  locale === "tr" ? text.toLocaleUpperCase(locale) : text.toUpperCase();
