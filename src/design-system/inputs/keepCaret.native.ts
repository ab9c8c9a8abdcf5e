import { Platform, type NativeSyntheticEvent, type TextInputChangeEventData } from "react-native";

/** React Native tells where the caret is, though its types don't say so. */
interface TypedText extends TextInputChangeEventData {
  selection?: { end: number };
}

/** Android also tells 0 when the system has filled in a whole number (`TextView.setText`), and keeps a caret there. */
const FIRST_PLACE = Platform.OS === "android" ? 1 : 0;

/** Phones put the caret among other digits when those around it are regrouped: they stay as they are. */
export function keepCaret({ nativeEvent }: NativeSyntheticEvent<TypedText>): boolean {
  const { text, selection } = nativeEvent;
  return !!selection && selection.end >= FIRST_PLACE && selection.end < text.length;
}
