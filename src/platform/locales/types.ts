export interface DeviceLocale {
  /** As "pt". */
  languageCode: string;
  /** The locale's own country, as "BR"; none for "es" and "es-419", Latin America's. */
  regionCode?: string;
  /** As "zh-Hant-HK". */
  languageTag: string;
}

export interface Locales {
  /** The guest's preferred locales, the first one first. Read afresh at every call. */
  list(): DeviceLocale[];
  /** The device's region setting, as "FR", or else the first country that its languages name. */
  country(): string | undefined;
  /** Tells when the guest has changed them in the system's settings, until the returned function is called. */
  subscribe(listener: () => void): () => void;
  /** Tells a browser in which language its page is; a phone needs no telling. */
  setPageLanguage(locale: string): void;
}
