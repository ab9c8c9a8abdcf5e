/** When a typed text is looked up, and under which text its suggestions may show. */

export interface AutocompleteText {
  typed: string;
  /** The text whose suggestions are looked up. */
  asked: string;
}

/** In these languages a single character can be a city. */
const SHORT_WORD_LANGUAGES = ["zh-HK", "zh-SG", "ko-KR"];

const isLongEnough = (text: string, language: string): boolean =>
  text.length > (SHORT_WORD_LANGUAGES.includes(language) ? 0 : 2);

/** A text that has just become long enough is looked up at once; from then on, typing has to rest first. */
export function type(text: AutocompleteText, typed: string, language: string): AutocompleteText {
  if (typed === "") return { typed, asked: "" };
  const hasBecomeLongEnough = isLongEnough(typed, language) && !isLongEnough(text.typed, language);
  return { typed, asked: hasBecomeLongEnough ? typed : text.asked };
}

export const rest = ({ typed, asked }: AutocompleteText, language: string): AutocompleteText => ({
  typed,
  asked: isLongEnough(typed, language) ? typed : asked,
});

/** The guest asks for it: then any length will do. */
export const lookUp = ({ typed }: AutocompleteText): AutocompleteText => ({ typed, asked: typed });

export const isToBeAsked = ({ typed, asked }: AutocompleteText, language: string): boolean =>
  asked !== "" && (asked === typed || isLongEnough(typed, language));

/** The suggestions for "par" still serve a guest who goes on to "paris" or back to "pa", but not one who types "lon". */
export function areSuggestionsFor(answeredText: string, { typed, asked }: AutocompleteText): boolean {
  if (asked === "") return false;
  const [answered, current] = [answeredText.toLowerCase(), typed.toLowerCase()];
  return answered.startsWith(current) || current.startsWith(answered);
}
