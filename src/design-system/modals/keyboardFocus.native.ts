import { Keyboard } from "react-native";

/**
 * On phones the screen reader finds its own way back. An open keyboard is closed: it would go on writing into the field
 * that is now covered.
 */
export function rememberFocus(): () => void {
  Keyboard.dismiss();
  return () => {};
}
