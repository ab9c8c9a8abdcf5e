/**
 * Texts of the back end. What the app's own catalogues name (equipment, add-ons, beds) is taken from them, so that both
 * say the same; the rest stands beside this file in the languages it was written in, English being the last resort.
 */
import { loadCatalogue, type Catalogue } from "@/i18n/catalogues";
import { LANGUAGES_CODE } from "@/i18n/languages";
import { enMessages, type MessageId } from "@/i18n/messages/en";

/** "zh" is written with simplified characters, "hk" with traditional ones. */
export type Words = { en: string } & Partial<
  Record<"fr" | "de" | "es" | "it" | "nl" | "pt" | "tr" | "zh" | "hk" | "ko", string>
>;

export function say(words: Words, language: string, values: Record<string, string | number> = {}): string {
  const text = wordsIn(words, language) ?? words.en;
  return text.replace(/\{(\w+)\}/g, (placeholder, name: string) => String(values[name] ?? placeholder));
}

/** Hong Kong reads traditional characters, where a text has them. */
const wordsIn = (words: Partial<Record<string, string>>, language: string): string | undefined =>
  (language === "zh-HK" ? words.hk : undefined) ?? words[language.slice(0, 2)];

const catalogues = new Map<string, Catalogue>();

/** To be awaited before the first answer; until then every language reads English. */
export async function loadMessages(): Promise<void> {
  await Promise.all(LANGUAGES_CODE.map(async (code) => catalogues.set(code, await loadCatalogue(code))));
}

/** A message of the app without arguments; an unknown id is shown as it stands. */
export function message(id: string, language: string): string {
  const messages = catalogues.get(language) ?? enMessages;
  return Object.hasOwn(messages, id) ? messages[id as MessageId] : id;
}

/** A name in the caller's language, from the names by which other languages know it. */
export function nameIn(
  place: { name: string; names?: Partial<Record<string, string>> },
  language: string,
): string {
  return (
    wordsIn(place.names ?? {}, language) ??
    (/[\u0000-\u024f]/.test(place.name) ? place.name : (place.names?.en ?? place.name))
  );
}

/** A country by its two letters. The long name of Hong Kong is a legal term. */
export const countryName = (code: string, language: string): string =>
  new Intl.DisplayNames([language, "en"], { type: "region", style: code === "HK" ? "short" : "long" }).of(
    code,
  ) ?? code;
