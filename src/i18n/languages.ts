/** The languages that a guest can choose, with what the app derives from each. */
import type { DeviceLocale } from "@/platform/locales/types";
import { settings } from "@/settings";

import type { MessageId } from "./messages/en";

export interface Language {
  /** The language's own name, shown in the picker. */
  readonly label: string;
  readonly country: string;
  /** Path of the brand's web site in this language, with a "/" at both ends. */
  readonly path: string;
  /** Locale of the help centre. */
  readonly helpCentre: string;
  /** Decides plural forms and how numbers, amounts, dates and times are written. */
  readonly locale: string;
  /** Brings the texts that the language has so far; English ones stand for the others. */
  readonly load?: () => Promise<Readonly<Partial<Record<MessageId, string>>>>;
}

/** In the order of the picker. The loaders keep every language but English out of the first download. */
export const LANGUAGES = {
  fr: {
    label: "Français",
    country: "FR",
    path: "/fr-FR/",
    helpCentre: "fr",
    locale: "fr",
    load: async () => (await import("./messages/fr")).frMessages,
  },
  en: { label: "English", country: "US", path: "/", helpCentre: "en-us", locale: "en-GB" },
  it: {
    label: "Italiano",
    country: "IT",
    path: "/it-IT/",
    helpCentre: "it",
    locale: "it",
    load: async () => (await import("./messages/it")).itMessages,
  },
  de: {
    label: "Deutsch",
    country: "DE",
    path: "/de-DE/",
    helpCentre: "de",
    locale: "de",
    load: async () => (await import("./messages/de")).deMessages,
  },
  "pt-BR": {
    label: "Português do Brasil",
    country: "BR",
    path: "/pt-BR/",
    helpCentre: "pt",
    locale: "pt-BR",
    load: async () => (await import("./messages/pt-BR")).ptBRMessages,
  },
  es: {
    label: "Español",
    country: "ES",
    path: "/es-ES/",
    helpCentre: "es",
    locale: "es",
    load: async () => (await import("./messages/es")).esMessages,
  },
  nl: {
    label: "Nederlands",
    country: "NL",
    path: "/nl-NL/",
    helpCentre: "nl-nl",
    locale: "nl",
    load: async () => (await import("./messages/nl")).nlMessages,
  },
  "pt-PT": {
    label: "Português",
    country: "PT",
    path: "/pt-PT/",
    // The help centre has no European Portuguese.
    helpCentre: "pt",
    locale: "pt-PT",
    // Two imports, as what two loaders share would join the first download.
    load: async () => ({
      ...(await import("./messages/pt-BR")).ptBRMessages,
      ...(await import("./messages/pt-PT")).ptPTMessages,
    }),
  },
  "zh-HK": {
    label: "繁體中文 (香港)",
    country: "HK",
    path: "/zh-HK/",
    helpCentre: "zh-hk",
    locale: "zh-Hant-HK",
    load: async () => (await import("./messages/zh-HK")).zhHKMessages,
  },
  "zh-SG": {
    label: "简体中文",
    country: "SG",
    path: "/zh-SG/",
    helpCentre: "zh-sg",
    locale: "zh-Hans-SG",
    load: async () => (await import("./messages/zh-SG")).zhSGMessages,
  },
  "ko-KR": {
    label: "한국어",
    country: "KR",
    path: "/ko-KR/",
    // Nor has it Korean.
    helpCentre: "en-us",
    locale: "ko-KR",
    load: async () => (await import("./messages/ko-KR")).koMessages,
  },
  tr: {
    label: "Türkçe",
    country: "TR",
    path: "/tr-tr/",
    helpCentre: "tr",
    locale: "tr",
    load: async () => (await import("./messages/tr")).trMessages,
  },
} as const satisfies Record<string, Language>;

export type LanguageCode = keyof typeof LANGUAGES;

export const LANGUAGES_CODE = Object.keys(LANGUAGES) as LanguageCode[];

function table<Value>(value: (language: Language) => Value): Record<LanguageCode, Value> {
  const entries = LANGUAGES_CODE.map((code) => [code, value(LANGUAGES[code])]);
  return Object.fromEntries(entries) as Record<LanguageCode, Value>;
}

export const LANGUAGES_LABEL = table((language) => language.label);
export const LANGUAGE_TO_COUNTRY_CODE = table((language) => language.country);
/** Root of the brand's web site in each language; it ends with "/", so a page path can follow. */
export const LANGUAGES_HOST = table((language) => `${settings.webHost}${language.path}`);
export const ZENDESK_LANG: Record<LanguageCode | "th", string> = {
  ...table((language) => language.helpCentre),
  th: "en-us",
};

export const isLanguageCode = (code: unknown): code is LanguageCode =>
  typeof code === "string" && Object.hasOwn(LANGUAGES, code);

/** Codes under which earlier versions of the app kept a language. */
const FORMER_CODES = new Map<unknown, LanguageCode>([
  ["ko-kr", "ko-KR"],
  ["zh", "zh-SG"],
]);

/** A stored language, if it is one. */
export const toLanguageCode = (stored: unknown): LanguageCode | undefined =>
  FORMER_CODES.get(stored) ?? (isLanguageCode(stored) ? stored : undefined);

/**
 * The app language for the device's first locale; nothing for a Chinese that names neither script nor a known region,
 * since a language stored earlier is then the better guess.
 */
export function languageOfDevice(locale: DeviceLocale): LanguageCode | undefined {
  const { languageCode, regionCode, languageTag } = locale;
  if (languageCode === "zh") {
    if (regionCode === "SG" || languageTag.includes("Hans")) return "zh-SG";
    if (regionCode === "HK" || languageTag.includes("Hant")) return "zh-HK";
    return undefined;
  }
  if (languageCode === "pt") return "pt-BR";
  return isLanguageCode(languageCode) ? languageCode : "en";
}
