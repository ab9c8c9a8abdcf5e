export interface DeviceLocale {
  /** As "pt". */
  languageCode: string;
  /** The locale's own region, as "BR"; the device's when the locale names none. */
  regionCode?: string;
  /** As "zh-Hant-HK". */
  languageTag: string;
}

export interface Locales {
  /** The guest's preferred locales, the first one first. Read afresh at every call. */
  list(): DeviceLocale[];
  /** The device's region setting, as "FR", whatever the languages. */
  country(): string | undefined;
  /** Tells when the guest has changed them in the system's settings, until the returned function is called. */
  subscribe(listener: () => void): () => void;
  /** Tells a browser in which language its page is; a phone needs no telling. */
  setPageLanguage(locale: string): void;
}
