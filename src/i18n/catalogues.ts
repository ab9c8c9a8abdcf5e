import { enMessages, type MessageId } from "./messages/en";

/** A text for every message. */
export type Catalogue = Readonly<Record<MessageId, string>>;
/** The texts that a language has so far. */
export type Translation = Readonly<Partial<Record<MessageId, string>>>;

interface Language {
  /** Decides plural forms and how numbers, amounts, dates and times are written. */
  readonly locale: string;
  /** Brings the language's own texts; without it the language shows the English ones. */
  readonly load?: () => Promise<Translation>;
}

/**
 * The languages of the app. A new translation is a folder in messages/ and its `load` here. The loaders keep every
 * language but English out of the first download.
 */
export const LANGUAGES = {
  fr: { locale: "fr", load: async () => (await import("./messages/fr")).frMessages },
  es: { locale: "es", load: async () => (await import("./messages/es")).esMessages },
  en: { locale: "en-GB" },
  it: { locale: "it", load: async () => (await import("./messages/it")).itMessages },
  de: { locale: "de", load: async () => (await import("./messages/de")).deMessages },
  "pt-BR": { locale: "pt-BR", load: async () => (await import("./messages/pt-BR")).ptBRMessages },
  "pt-PT": {
    locale: "pt-PT",
    // Two imports, as what two loaders share would join the first download.
    load: async () => ({
      ...(await import("./messages/pt-BR")).ptBRMessages,
      ...(await import("./messages/pt-PT")).ptPTMessages,
    }),
  },
  nl: { locale: "nl", load: async () => (await import("./messages/nl")).nlMessages },
  tr: { locale: "tr", load: async () => (await import("./messages/tr")).trMessages },
  "zh-HK": { locale: "zh-Hant-HK", load: async () => (await import("./messages/zh-HK")).zhHKMessages },
  "zh-SG": { locale: "zh-Hans-SG", load: async () => (await import("./messages/zh-SG")).zhSGMessages },
  "ko-KR": { locale: "ko-KR", load: async () => (await import("./messages/ko-KR")).koMessages },
} as const satisfies Record<string, Language>;

export type CatalogueKey = keyof typeof LANGUAGES;

/** The language to show for a stored or detected one. Saved preferences can hold anything, so the unknown is English. */
export function toCatalogueKey(language: string): CatalogueKey {
  return Object.hasOwn(LANGUAGES, language) ? (language as CatalogueKey) : "en";
}

/** The language's texts, laid over the English ones, so that an unfinished translation never shows a raw id. */
export async function loadCatalogue(key: CatalogueKey): Promise<Catalogue> {
  const { load }: Language = LANGUAGES[key];
  return load ? { ...enMessages, ...(await load()) } : enMessages;
}
