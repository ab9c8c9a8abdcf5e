import type { NativeSyntheticEvent, TextInputChangeEventData } from "react-native";

const DIGIT = /\d/g;

/**
 * For `onChange` of a field whose digits are regrouped while they are typed: a browser then puts the caret at the end,
 * and the next digit of a correction would land there. Tells whether the digits have to stay as they are for that until the
 * field is left.
 */
export function keepCaret({ target }: NativeSyntheticEvent<TextInputChangeEventData>): boolean {
  const input = target as unknown as HTMLInputElement;
  const caret = input.selectionStart ?? 0;
  // A caret at the end stays there, also behind a whole number that the browser has filled in.
  if (caret === input.value.length) return false;
  const digitsBefore = input.value.slice(0, caret).match(DIGIT)?.length ?? 0;
  queueMicrotask(() => {
    const ends = Array.from(input.value.matchAll(DIGIT), ({ index }) => index + 1);
    const place = digitsBefore === 0 ? 0 : (ends[digitsBefore - 1] ?? input.value.length);
    input.setSelectionRange(place, place);
  });
  return false;
}
