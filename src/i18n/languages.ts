/** The languages that a guest can choose, in the order of the picker, with what the app derives from each. */
import type { DeviceLocale } from "@/platform/locales/types";
import { settings } from "@/settings";

export const LANGUAGES_CODE = [
  "fr",
  "en",
  "it",
  "de",
  "pt-BR",
  "es",
  "nl",
  "pt-PT",
  "zh-HK",
  "zh-SG",
  "ko-KR",
  "tr",
] as const;

export type LanguageCode = (typeof LANGUAGES_CODE)[number];

interface LanguageFacts {
  /** The language's own name, shown in the picker. */
  label: string;
  country: string;
  /** Path of the brand's web site in this language, with a "/" at both ends. */
  path: string;
  /** Locale of the help centre. */
  helpCentre: string;
}

const LANGUAGES: Record<LanguageCode, LanguageFacts> = {
  fr: { label: "Français", country: "FR", path: "/fr-FR/", helpCentre: "fr" },
  en: { label: "English", country: "US", path: "/", helpCentre: "en-us" },
  it: { label: "Italiano", country: "IT", path: "/it-IT/", helpCentre: "it" },
  de: { label: "Deutsch", country: "DE", path: "/de-DE/", helpCentre: "de" },
  "pt-BR": { label: "Português do Brasil", country: "BR", path: "/pt-BR/", helpCentre: "pt" },
  es: { label: "Español", country: "ES", path: "/es-ES/", helpCentre: "es" },
  nl: { label: "Nederlands", country: "NL", path: "/nl-NL/", helpCentre: "nl-nl" },
  // The help centre has no European Portuguese and no Korean: the closest language it speaks.
  "pt-PT": { label: "Português", country: "PT", path: "/pt-PT/", helpCentre: "pt" },
  "zh-HK": { label: "繁體中文 (香港)", country: "HK", path: "/zh-HK/", helpCentre: "zh-hk" },
  "zh-SG": { label: "简体中文", country: "SG", path: "/zh-SG/", helpCentre: "zh-sg" },
  "ko-KR": { label: "한국어", country: "KR", path: "/ko-KR/", helpCentre: "en-us" },
  tr: { label: "Türkçe", country: "TR", path: "/tr-tr/", helpCentre: "tr" },
};

function table<Value>(value: (facts: LanguageFacts) => Value): Record<LanguageCode, Value> {
  const entries = LANGUAGES_CODE.map((code) => [code, value(LANGUAGES[code])]);
  return Object.fromEntries(entries) as Record<LanguageCode, Value>;
}

export const LANGUAGES_LABEL = table((facts) => facts.label);
export const LANGUAGE_TO_COUNTRY_CODE = table((facts) => facts.country);
/** Root of the brand's web site in each language; it ends with "/", so a page path can follow. */
export const LANGUAGES_HOST = table((facts) => `${settings.webHost}${facts.path}`);
export const ZENDESK_LANG: Record<LanguageCode | "th", string> = {
  ...table((facts) => facts.helpCentre),
  th: "en-us",
};

export function isLanguageCode(code: string | undefined): code is LanguageCode {
  return (LANGUAGES_CODE as readonly (string | undefined)[]).includes(code);
}

/** Codes under which earlier versions of the app kept a language. */
const FORMER_CODES = new Map<unknown, LanguageCode>([
  ["ko-kr", "ko-KR"],
  ["zh", "zh-SG"],
]);

/** A stored language, if it is one. */
export const toLanguageCode = (stored: unknown): LanguageCode | undefined =>
  FORMER_CODES.get(stored) ?? LANGUAGES_CODE.find((code) => code === stored);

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
