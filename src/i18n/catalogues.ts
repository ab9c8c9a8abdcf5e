import { LANGUAGES, type Language, type LanguageCode } from "./languages";
import { enMessages, type MessageId } from "./messages/en";

/** A text for every message. */
export type Catalogue = Readonly<Record<MessageId, string>>;

/** The language's texts, laid over the English ones, so that an unfinished translation never shows a raw id. */
export async function loadCatalogue(language: LanguageCode): Promise<Catalogue> {
  const { load }: Language = LANGUAGES[language];
  if (!load) return enMessages;
  const texts = await load();
  return { ...enMessages, ...texts };
}
